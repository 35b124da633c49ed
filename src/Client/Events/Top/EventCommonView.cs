namespace VEM.Events;

/// <summary>
/// The parts that the main screens of many events share: the character, the logo, the period, the items, and the common buttons.
/// </summary>
[FromTemplate]
public sealed class EventCommonView : Component
{
    SpriteView logoSprite = null!;
    VEMTextLabel periodText = null!;

    /// <summary>Two headers: for a running event, and for one that has ended.</summary>
    SceneObject[] ScheduelHeader = [];

    EventItemIconAreaView eventItemView = null!;
    Place charaRoot = null!;
    CharacterView characterView = null!;
    CustomEventView charaTrigger = null!;
    TimelinePlayer hop = null!;

    [FromTemplate(Optional = true)]
    ButtonWrapper? gachaBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? storyBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? exchangeBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? missionBtn;

    [FromTemplate(Optional = true)]
    ButtonWrapper? effectCharaBtn;

    EventTopUnitData? unit;

    public ButtonWrapper? GachaBtn => gachaBtn;
    public ButtonWrapper? StoryBtn => storyBtn;
    public ButtonWrapper? ExchangeBtn => exchangeBtn;
    public ButtonWrapper? MissionBtn => missionBtn;
    public ButtonWrapper? EffectCharaBtn => effectCharaBtn;
    public Observable<CustomEventData> OnClickChara => charaTrigger.OnClick;

    protected override void Awake() => charaTrigger.Initialize(CustomeEventType.Click);

    public Task Show(EventDataModel data)
    {
        ShowPeriod(data.Schedule.Text);
        ScheduelHeader[0].SetActive(!data.IsEnded);
        ScheduelHeader[1].SetActive(data.IsEnded);
        gachaBtn?.Object.SetActive(!data.IsEnded && data.GachaId > 0);
        storyBtn?.Object.SetActive(!data.IsEnded);
        effectCharaBtn?.Object.SetActive(!data.IsEnded);
        missionBtn?.Object.SetActive(data.IsEnableMission);
        missionBtn?.UpdateBadge(data.MissionBatch);
        exchangeBtn?.UpdateBadge(data.ShopBatch);
        return Task.WhenAll(logoSprite.UpdateRender(data.GetLogoPath()), ShowChara(data.TopUnitData));
    }

    public void ShowPeriod(string text) => periodText.SetText(text);

    public void UpdateEventItems(IReadOnlyList<EventItemData> items) => eventItemView.SetItems(items);

    Task ShowChara(EventTopUnitData? shown)
    {
        UnloadChara();
        unit = shown;
        charaTrigger.Object.SetActive(shown is not null);
        if (shown is null)
            return Task.CompletedTask;
        (charaRoot.LocalPosition, charaRoot.LocalScale) = (new(shown.Position, 0), new(shown.Scale, shown.Scale, 1));
        return shown.Show(characterView);
    }

    public void UnloadChara() => characterView.Unload();

    public Task Greet() => unit?.PlayTransVoice(characterView) ?? Task.CompletedTask;

    /// <summary>Makes the character react to a tap.</summary>
    public Task Poke()
    {
        hop.Play();
        return unit?.PlayTapVoice(characterView) ?? Task.CompletedTask;
    }
}
