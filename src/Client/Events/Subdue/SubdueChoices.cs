using VEM.Rules.Battle;
using static VEM.Core.SaveManager;

namespace VEM.Events;

/// <summary>The player's choices in subdue events. They are saved, and shared by all events of this kind.</summary>
static class SubdueChoices
{
    static SaveManager Store => GameManager.Instance.SaveManager;

    public static int Boost
    {
        get => Store.GetValue(Key.SubdueEvent_Boost, QuestEventBoostConvart.None);
        set => Keep(Key.SubdueEvent_Boost, value);
    }

    /// <summary>Whether the player fought the damage challenge last, and hasn't returned to the ladder of normal stages since.</summary>
    public static bool IsDamageChallenge
    {
        get => Store.GetValue(Key.IsSelectSubdueDamageChallenge) > 0;
        set => Keep(Key.IsSelectSubdueDamageChallenge, value ? 1 : 0);
    }

    /// <summary>The id of the event whose damage challenge was explained last.</summary>
    public static int GuidedEvent
    {
        get => Store.GetValue(Key.SubdueSubTutorialEventId);
        set => Keep(Key.SubdueSubTutorialEventId, value);
    }

    /// <summary>
    /// Returns the position of the normal stage that the player fought last; null if the number of stages has changed since.
    /// </summary>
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
