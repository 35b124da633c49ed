namespace VEM.Footer;

/// <summary>The six buttons. All lists here are in the order of <see cref="FooterBtnType"/>.</summary>
[FromTemplate]
public class FooterView : Component, IPressGate
{
    /// <summary>How much higher the selected button is than the others.</summary>
    const float raised = 13;

    ButtonWrapper[] btns = null!;
    CanvasGroup canvasGroup = null!;

    /// <summary>The background pictures of the buttons.</summary>
    List<Image> btnRenders = null!;

    /// <summary>The static icons.</summary>
    Image[] icons = null!;

    /// <summary>The animated icons. They replace the static ones on the selected button and under the pointer.</summary>
    SceneObject[] skeletonIcons = null!;

    /// <summary>A picture on the upper edge of the gacha button that announces something.</summary>
    [FromTemplate(Optional = true)]
    SpriteView? gachaNoticeSprite;

    [FromTemplate(Optional = true)]
    SceneObject? gachaNoticeRoot;

    [FromTemplate(Optional = true)]
    SceneObject? campQuestBatch;

    /// <summary>The background picture of each button while it is selected.</summary>
    [FromTemplate]
    Sprite[] btnOnSrcs = null!;

    [FromTemplate]
    Sprite[] btnOffSrcs = null!;

    readonly Subject<FooterBtnType> onClickFooterSuject = new();
    readonly Subject<FooterBtnType> onEnterFooterSuject = new();
    readonly Subject<FooterBtnType> onExitFooterSuject = new();
    BarMotion motion = null!;
    float faceHeight;
    FooterBtnType currentBtn = FooterBtnType.Home;

    public Observable<FooterBtnType> OnClick => onClickFooterSuject.TakeUntil(Gone);
    public Observable<FooterBtnType> OnEnter => onEnterFooterSuject.TakeUntil(Gone);
    public Observable<FooterBtnType> OnExit => onExitFooterSuject.TakeUntil(Gone);

    public void Initialize()
    {
        motion = new BarMotion(canvasGroup, -UIUtility.CommonSlideValue);
        faceHeight = btnRenders[0].Place.SizeDelta.Y;
        SubscribeButton();
        canvasGroup.Alpha = 0;
    }

    /// <summary>Refuses presses of what was there before, such as the last button of a battle's result.</summary>
    bool IPressGate.Admits(SceneObject hit) => motion.Admits(hit);

    public void SubscribeButton()
    {
        for (int i = 0; i < btns.Length; i++)
        {
            var type = (FooterBtnType)i;
            btns[i].OnClick.Subscribe(_ => onClickFooterSuject.OnNext(type));
            btns[i].OnEnter.Subscribe(_ => onEnterFooterSuject.OnNext(type));
            btns[i].OnExit.Subscribe(_ => onExitFooterSuject.OnNext(type));
        }
    }

    public void UpdateSelected(FooterBtnType type)
    {
        VEMDebug.Log($"{type} is Selected");
        for (int i = 0; i < btnRenders.Count; i++)
        {
            bool isSelected = i == (int)type;
            btnRenders[i].Sprite = isSelected ? btnOnSrcs[i] : btnOffSrcs[i];
            Raise(btnRenders[i].Object, isSelected ? faceHeight + raised : faceHeight);
            ShowIcon(i, isSelected);
        }
        // Hide the announcement on the gacha button while the gacha screen is open.
        gachaNoticeRoot?.SetActive(type != FooterBtnType.Gacha);
        currentBtn = type;
    }

    static void Raise(SceneObject face, float height)
    {
        Place place = face.Place;
        GameLoop.Current.Motion.Stop(face);
        GameLoop.Current.Motion.Play(
            face,
            place.SizeDelta.Y,
            height,
            new TweenSettings(UIUtility.CommonTime, Ease: Ease.OutBack, RealTime: true),
            now => place.SizeDelta = place.SizeDelta with { Y = now }
        );
    }

    public void UpdateMouseOver(FooterBtnType type)
    {
        if (type != currentBtn)
            ShowIcon((int)type, moves: true);
    }

    public void UpdateMouseExit(FooterBtnType type)
    {
        if (type != currentBtn)
            ShowIcon((int)type, moves: false);
    }

    void ShowIcon(int index, bool moves)
    {
        icons[index].Object.SetActive(!moves);
        skeletonIcons[index].SetActive(moves);
    }

    public void UpdateButtonInteractable(FooterBtnType type, bool value) => btns[(int)type].UpdateInteractable(value);

    public void UpdateButtonBadged(FooterBtnType type, bool value) => btns[(int)type].UpdateBadge(value);

    /// <param name="name">The name of the picture on the upper edge of the gacha button; null hides it.</param>
    public void UpdateGachaNoticeIcon(string? name)
    {
        if (string.IsNullOrEmpty(name))
            gachaNoticeSprite?.UpdateToBlank();
        else
            gachaNoticeSprite?.UpdateRender($"Assets/AssetBundles/Home/Footer/gacha/{name}.png").Forget();
    }

    public void UpdateCampQuestNoticeIcon(bool active) => campQuestBatch?.SetActive(active);

    /// <summary>Slides the footer in from below.</summary>
    public Task Show(bool forced) => motion.Enter(forced);

    public Task Hide() => motion.Leave();

    public bool IsActive() => Object.ActiveSelf;
}
