namespace VEM.Quest;

/// <summary>The question whether to recover a tower's challenges with stones. Free stones are spent first.</summary>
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

[FromTemplate]
public sealed class PopupFinisRecoveryView : PopupViewBase
{
    const string Normal = "#3f4961";
    const string Red = "#ea6174";
    const string Blue = "#6aaae0";

    VEMTextLabel mainText = null!;

    /// <summary>The values of paid stones, free stones and challenges, each before and after the recovery.</summary>
    VEMTextLabel[] figures = [];

    public override Task UpdateView(IModel model)
    {
        var deal = (PopupFinisRecoveryModel)model;
        string held = deal.IsEnough ? Normal : Red;
        (int Value, string Color)[] shown =
        [
            (deal.PaidJewel, held),
            (deal.PaidAfter, deal.PaidAfter == deal.PaidJewel ? held : Red),
            (deal.FreeJewel, held),
            (deal.FreeAfter, Red),
            (deal.BeforeChallengeCount, Normal),
            deal.IsEnough ? (deal.AfterChallengeCount, Blue) : (deal.BeforeChallengeCount, Normal),
        ];
        mainText.SetText($"{deal.NeedJewel}ヴァルネ晶を使用して挑戦回数を回復しますか？");
        foreach (var (label, figure) in figures.Zip(shown))
            label.SetText($"<color={figure.Color}>{figure.Value}</color>");
        btns[DialogButton.Yes].UpdateInteractable(deal.IsEnough);
        return base.UpdateView(model);
    }
}

public sealed class PopupFinisRecoveryPresenter()
    : PopupPresenterBase<PopupFinisRecoveryModel, PopupFinisRecoveryView>("Assets/Prefabs/Popup/Quest/Tower/PopupFinisRecovery.prefab");
