namespace VEM.Assets;

/// <summary>A line that a character says, with the face for it.</summary>
public interface IReactionModel : IDisposable
{
    IVoiceModel Voice { get; }
    string? Face { get; }

    /// <summary>Whether the player has already heard the line.</summary>
    bool Unlock { get; }
    int Priority { get; }

    void UpdateUnlockCondition(bool condition);
}
