namespace VEM.Assets;

/// <summary>A line that a character says, and the face it makes.</summary>
public interface IReactionModel : IDisposable
{
    IVoiceModel Voice { get; }
    string? Face { get; }

    /// <summary>Whether the player has heard it already.</summary>
    bool Unlock { get; }
    int Priority { get; }

    void UpdateUnlockCondition(bool condition);
}
