namespace VEM.Assets;

public sealed class ReactionModel(IVoiceModel voice, string? face, bool unlock, int priority) : ModelBase, IReactionModel
{
    public IVoiceModel Voice => voice;
    public string? Face => face;
    public bool Unlock { get; private set; } = unlock;
    public int Priority => priority;

    public void UpdateUnlockCondition(bool condition) => Unlock = condition;
}
