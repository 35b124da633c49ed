namespace VEM.Platform;

/// <summary>
/// The platform's menu inside the game: a small button, which the player can drag anywhere, and a list that slides in from the left.
/// </summary>
public sealed class NavigationDrawer : SingletonComponent<NavigationDrawer>
{
    enum SlideStatus
    {
        Ready,
        In,
        Out,
    }

    const float Width = 480;
    const float Speed = 3.3f;

    SlideStatus status;

    /// <summary>The direction in which the list has moved last.</summary>
    SlideStatus statusPrev;
    float slide;
    bool isDrag;

    /// <summary>The button's position in the header; null if the player has moved the button.</summary>
    Vector3? usualPlace;
    DrawerButtonPlace? aside;

    /// <summary>The area behind the open list. A tap on it closes the list.</summary>
    [FromTemplate]
    ButtonWrapper hideButton = null!;

    [FromTemplate]
    SceneObject menuList = null!;

    [FromTemplate]
    CustomEventView menuButton = null!;

    [FromTemplate]
    ButtonWrapper kavGameStoreButton = null!;

    [FromTemplate]
    ButtonWrapper myGamesButton = null!;

    [FromTemplate]
    ButtonWrapper communityButton = null!;

    [FromTemplate]
    ButtonWrapper settingsButton = null!;

    [FromTemplate]
    ButtonWrapper termsOfServiceButton = null!;

    [FromTemplate]
    ButtonWrapper inquiryButton = null!;

    [FromTemplate]
    ButtonWrapper informationButton = null!;

    [FromTemplate]
    ButtonWrapper accountButton = null!;

    [FromTemplate]
    ButtonWrapper appUpdateButton = null!;

    public void Init(KavGamesStoreSdk sdk)
    {
        usualPlace = menuButton.Place.LocalPosition;
        menuButton.Initialize(CustomeEventType.Click, CustomeEventType.Drag);
        menuButton.OnDown.Subscribe(_ => isDrag = false);
        menuButton.OnClick.Where(_ => !isDrag).Subscribe(_ => Toggle());
        menuButton.OnDragBegin.Subscribe(_ => isDrag = statusPrev != SlideStatus.In);
        menuButton.OnDrag.Subscribe(drag => MoveButton(drag.Position));
        hideButton.OnClick.Subscribe(_ => Toggle());
        Bind(kavGameStoreButton, Menu.KavGamesStore);
        Bind(myGamesButton, Menu.MyGame);
        Bind(communityButton, Menu.Community);
        Bind(settingsButton, Menu.Settings);
        Bind(termsOfServiceButton, Menu.Terms);
        Bind(inquiryButton, Menu.Inquiry);
        Bind(informationButton, Menu.Annonucement);
        Bind(accountButton, Menu.KavAccountPage);
        Bind(appUpdateButton, Menu.ApplicationUpdate);

        void Bind(ButtonWrapper button, Menu menu) =>
            button.OnClick.Subscribe(_ => sdk.OpenMenu(menu, result => VEMDebug.Log($"isSuccess : {result.IsSuccess}")));
    }

    /// <summary>Moves the menu button to the given place for as long as this place is active.</summary>
    public void StandAside(DrawerButtonPlace place) => aside = place;

    protected override void LateUpdate()
    {
        Place? given = aside is { IsDestroyed: false, Object.IsActive: true } ? aside.Place : null;
        // Hide the button together with the header, unless the screen has another place for it.
        menuButton.Object.SetActive(given is not null || HeaderController.IsActive());
        if (usualPlace is not { } usual)
            return;
        if (given is not null)
            menuButton.Place.Position = given.Position;
        else
            menuButton.Place.LocalPosition = usual;
    }

    /// <summary>Moves the button, but not beyond the edges of the screen.</summary>
    void MoveButton(Vector2 position)
    {
        usualPlace = null;
        Vector2 most = (Stage.Size - menuButton.Place.Size) / 2;
        menuButton.Place.Position = new Vector3(Vector2.Clamp(position, -most, most), 0);
    }

    /// <summary>Closes the list if it is open.</summary>
    /// <returns>Whether the list was open.</returns>
    public static bool TryClose()
    {
        if (Existing is not { statusPrev: SlideStatus.In } drawer)
            return false;
        drawer.Toggle();
        return true;
    }

    void Toggle()
    {
        if (status != SlideStatus.Ready)
            return;
        bool opens = statusPrev != SlideStatus.In;
        if (opens)
            SlideIn();
        else
            SlideOut();
        hideButton.Object.SetActive(opens);
    }

    public void SlideIn() => Begin(SlideStatus.In, 0);

    public void SlideOut() => Begin(SlideStatus.Out, 1);

    void Begin(SlideStatus way, float from)
    {
        if (status != SlideStatus.Ready)
            return;
        status = statusPrev = way;
        slide = from;
        menuList.SetActive(true);
    }

    protected override void Update()
    {
        if (status == SlideStatus.Ready)
            return;
        float step = Clock.RealDelta * Speed;
        slide = Math.Min(1, slide + (status == SlideStatus.In ? step : -step));
        menuList.Place.AnchoredPosition = new Vector2(Width * (slide - 1), menuList.Place.AnchoredPosition.Y);
        if (MathF.Abs(slide) < 1)
            return;
        menuList.SetActive(status == SlideStatus.In);
        status = SlideStatus.Ready;
    }
}
