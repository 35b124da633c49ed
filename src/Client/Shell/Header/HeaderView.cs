namespace VEM.Header;

/// <summary>The whole header. It merges the buttons of its two layouts, passes values on to both, and shows one of them.</summary>
[FromTemplate]
public partial class HeaderView : Component, IPressGate
{
    CanvasGroup canvasGroup = null!;

    /// <summary>One layout for each <see cref="HeaderType"/>.</summary>
    List<HeaderElementView> elementViews = null!;

    BarMotion motion = null!;

    readonly Subject<Unit> onClickStaminaBtn = new();
    readonly Subject<Unit> onClickStoneBtn = new();
    readonly Subject<Unit> onClickHelpBtn = new();
    readonly Subject<Unit> onClickBackBtn = new();
    readonly Subject<Unit> onClickCampaignBtn = new();
    readonly Subject<Unit> onClickBeginnerMissionBtn = new();
    readonly Subject<PointerEvent> onEnterCampaignBtn = new();
    readonly Subject<PointerEvent> onExitCampaignBtn = new();
    readonly Subject<Unit> onClickDetailBtn = new();
    readonly Subject<Unit> onClickRecomendBtn = new();
    readonly Subject<Unit> onClickPopuplarityBtn = new();
    readonly Subject<Unit> onClickSeasonPassBtn = new();
    readonly Subject<long> onHoldDetailBtn = new();
    readonly Subject<PointerEvent> onDownDetailBtn = new();
    readonly Subject<PointerEvent> onUpDetailBtn = new();
    readonly Subject<PointerEvent> onEnterDetailBtn = new();
    readonly Subject<PointerEvent> onExitDetailBtn = new();

    public Observable<Unit> OnClickStaminaBtn => onClickStaminaBtn;
    public Observable<Unit> OnClickStoneBtn => onClickStoneBtn;
    public Observable<Unit> OnClickHelpBtn => onClickHelpBtn;
    public Observable<Unit> OnClickBackBtn => onClickBackBtn;
    public Observable<Unit> OnClickCampaignBtn => onClickCampaignBtn;
    public Observable<Unit> OnClickBeginnerMissionBtn => onClickBeginnerMissionBtn;
    public Observable<PointerEvent> OnEnterCampaignBtn => onEnterCampaignBtn;
    public Observable<PointerEvent> OnExitCampaignBtn => onExitCampaignBtn;
    public Observable<Unit> OnClickDetailBtn => onClickDetailBtn;
    public Observable<Unit> OnClickRecomendBtn => onClickRecomendBtn;
    public Observable<Unit> OnClickPopuplarityBtn => onClickPopuplarityBtn;
    public Observable<Unit> OnClickSeasonPassBtn => onClickSeasonPassBtn;
    public Observable<long> OnHoldDetalBtn => onHoldDetailBtn;
    public Observable<PointerEvent> OnDownDetailBtn => onDownDetailBtn;
    public Observable<PointerEvent> OnUpDetailBtn => onUpDetailBtn;
    public Observable<PointerEvent> OnEnterDetailBtn => onEnterDetailBtn;
    public Observable<PointerEvent> OnExitDetailBtn => onExitDetailBtn;

    public void Initialize()
    {
        motion = new BarMotion(canvasGroup, UIUtility.CommonSlideValue);
        foreach (HeaderElementView element in elementViews)
        {
            element.Initialize();
            Listen(element);
        }
        canvasGroup.Alpha = 0;
    }

    /// <summary>Merges the same button of all layouts into one stream.</summary>
    void Listen(HeaderElementView element)
    {
        Pass(element.OnClickStaminaBtn, onClickStaminaBtn);
        Pass(element.OnClickStoneBtn, onClickStoneBtn);
        Pass(element.OnClickHelpBtn, onClickHelpBtn);
        Pass(element.OnClickBackBtn, onClickBackBtn);
        Pass(element.OnClickCampaignBtn, onClickCampaignBtn);
        Pass(element.OnEnterCampaignBtn, onEnterCampaignBtn);
        Pass(element.OnExitCampaignBtn, onExitCampaignBtn);
        Pass(element.OnClickBeginnerMissionBtn, onClickBeginnerMissionBtn);
        Pass(element.OnClickDetailBtn, onClickDetailBtn);
        Pass(element.OnHoldDetailBtn, onHoldDetailBtn);
        Pass(element.OnDownDetailBtn, onDownDetailBtn);
        Pass(element.OnUpDetailBtn, onUpDetailBtn);
        Pass(element.OnEnterDetailBtn, onEnterDetailBtn);
        Pass(element.OnExitDetailBtn, onExitDetailBtn);
        Pass(element.OnClickRecomendBtn, onClickRecomendBtn);
        Pass(element.OnClickPopuplarityBtn, onClickPopuplarityBtn);
        Pass(element.OnClickSeasonPassBtn, onClickSeasonPassBtn);

        void Pass<T>(Observable<T>? button, Subject<T> stream) => button?.Subscribe(stream.OnNext);
    }

    public void UpdateHeaderType(HeaderType type)
    {
        for (int i = 0; i < elementViews.Count; i++)
            elementViews[i].Object.SetActive(i == (int)type);
    }

    /// <summary>Slides the header in from above.</summary>
    public Task Show(HeaderType type, bool forced)
    {
        UpdateHeaderType(type);
        return motion.Enter(forced);
    }

    /// <summary>Refuses presses of what was there before, such as the button that closes an enlarged portrait.</summary>
    bool IPressGate.Admits(SceneObject hit) => motion.Admits(hit);

    public Task Hide() => motion.Leave();

    public bool IsActive() => Object.ActiveSelf;
}
