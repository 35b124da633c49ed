using VEM.Rules.Battle;
using static VEM.Core.SaveManager;

namespace VEM.Events;

/// <summary>What the player has chosen in subdue events. It outlasts the run, and is the same for all of them.</summary>
static class SubdueChoices
{
    static SaveManager Store => GameManager.Instance.SaveManager;

    public static int Boost
    {
        get => Store.GetValue(Key.SubdueEvent_Boost, QuestEventBoostConvart.None);
        set => Keep(Key.SubdueEvent_Boost, value);
    }

    /// <summary>Whether the player has last left for the damage challenge, and has not gone back to the ladder since.</summary>
    public static bool IsDamageChallenge
    {
        get => Store.GetValue(Key.IsSelectSubdueDamageChallenge) > 0;
        set => Keep(Key.IsSelectSubdueDamageChallenge, value ? 1 : 0);
    }

    /// <summary>The event whose damage challenge was explained last.</summary>
    public static int GuidedEvent
    {
        get => Store.GetValue(Key.SubdueSubTutorialEventId);
        set => Keep(Key.SubdueSubTutorialEventId, value);
    }

    /// <summary>The stage for which the player has last left a ladder of this length; null for another length.</summary>
    public static int? StageOfLadder(int count) =>
        Store.GetValue(Key.SubdueStageCount) == count ? Math.Clamp(Store.GetValue(Key.SubdueStageIndex), 0, count - 1) : null;

    public static void LeaveForStage(int index, int count)
    {
        Store.SetValue(Key.SubdueStageCount, count);
        Store.SetValue(Key.SubdueStageIndex, index);
        IsDamageChallenge = false;
    }

    static void Keep(Key key, int value)
    {
        Store.SetValue(key, value);
        Store.Save();
    }
}
