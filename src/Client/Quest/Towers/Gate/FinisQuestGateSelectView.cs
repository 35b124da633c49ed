namespace VEM.Quest;

[FromTemplate]
public sealed class FinisQuestGateSelectView : SubViewBase
{
    /// <summary>The gate of the normal tower, and then one for each attribute.</summary>
    FinisQuestGateRootView[] gateViews = [];

    public Observable<eFinisGateType> OnClickGateBtn =>
        gateViews.Select((gate, place) => gate.OnClick.Select(_ => eFinisGateType.Normal + place)).Merge();

    public void UpdateView(FinisTowerListEntity[] towers)
    {
        foreach (var (gate, tower) in gateViews.Zip(towers))
            gate.UpdateView(tower);
    }
}
