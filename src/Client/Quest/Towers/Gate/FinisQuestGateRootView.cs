namespace VEM.Quest;

/// <summary>A tower's gate, which opens while the pointer is over it. The cover of a locked gate blocks all touches.</summary>
[FromTemplate]
public sealed class FinisQuestGateRootView : Component
{
    const string Shut = "cut_01";
    const string Opening = "cut_02";
    const string StandingOpen = "cut_03";

    ButtonWrapper gateButton = null!;
    SkeletonGraphic skeletonAnim = null!;
    VEMTextLabel floorNumText = null!;
    SceneObject rockRoot = null!;
    VEMTextLabel rockContitionText = null!;
    CaptionTicker campaigns = null!;

    public Observable<Unit> OnClick => gateButton.OnClick;

    protected override void Start()
    {
        gateButton.OnEnter.Subscribe(_ => GateOpenAnim());
        gateButton.OnExit.Subscribe(_ => GateCloseAnim());
    }

    public void UpdateView(FinisTowerListEntity tower)
    {
        floorNumText.SetText($"{tower.challenge_floor}F");
        rockRoot.SetActive(tower.is_unlock == 0);
        rockContitionText.SetText(tower.unlock_condition);
        campaigns.Show(tower.campaign_list ?? []);
        GateCloseAnim();
    }

    void GateOpenAnim()
    {
        if (skeletonAnim.State is { } state)
            state.SetAnimation(0, Opening, loop: false).Complete += _ => state.SetAnimation(0, StandingOpen, loop: true);
    }

    void GateCloseAnim() => skeletonAnim.State?.SetAnimation(0, Shut, loop: true);
}
