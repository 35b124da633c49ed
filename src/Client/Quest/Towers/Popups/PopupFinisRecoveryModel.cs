namespace VEM.Quest;

/// <summary>The question whether stones are to give a tower's challenges back. Free stones go first.</summary>
public sealed class PopupFinisRecoveryModel : PopupQuestionModel
{
    public int NeedJewel { get; init; }
    public int PaidJewel { get; init; }
    public int FreeJewel { get; init; }
    public int BeforeChallengeCount { get; init; }
    public int AfterChallengeCount { get; init; }

    public bool IsEnough => PaidJewel + FreeJewel >= NeedJewel;
    public int FreeAfter => IsEnough ? Math.Max(0, FreeJewel - NeedJewel) : FreeJewel;
    public int PaidAfter => IsEnough ? PaidJewel - Math.Max(0, NeedJewel - FreeJewel) : PaidJewel;
}
