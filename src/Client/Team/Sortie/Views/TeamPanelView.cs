namespace VEM.Team;

/// <summary>The shown team, below tabs for all teams: its name and power, five characters and two sisters.</summary>
[FromTemplate]
public sealed class TeamPanelView : Component
{
    static readonly SKColor enough = SKColor.Parse("#3a4255");
    static readonly SKColor tooLittle = SKColor.Parse("#d8283c");

    int power;
    int recommendedPower;

    TabView tabView = null!;
    CarouselIndicator indicator = null!;
    VEMTextLabel teamNameText = null!;
    RollingNumber teamPower = null!;
    VEMTextLabel effectCharaTotalValue = null!;
    VEMTextLabel themeBonusValue = null!;
    List<TeamTopCharaView> charas = [];

    /// <summary>The animation in which the characters appear, one after the other.</summary>
    TimelinePlayer entrance = null!;

    List<TeamTopSisterView> sisters = [];
    SceneObject sisterRentalRoot = null!;
    VEMTextLabel sisterRentalCountText = null!;

    /// <summary>Raised with the position of the chosen team.</summary>
    public Observable<int> OnClickTab => tabView.OnClick;

    // The following events report the place that was touched.
    public Observable<int> OnClickTeam => ByPlace(charas, chara => chara.OnClick);
    public Observable<int> OnHoldChara => ByPlace(charas, chara => chara.OnHold);
    public Observable<int> OnClickSister => ByPlace(sisters, sister => sister.OnClick);
    public Observable<int> OnHoldSister => ByPlace(sisters, sister => sister.OnHold);

    static Observable<int> ByPlace<T>(List<T> views, Func<T, Observable<CustomEventData>> touches) =>
        views.Select((view, place) => touches(view).Select(_ => place)).Merge();

    public void Initialize()
    {
        charas.ForEach(chara => chara.Initialize());
        sisters.ForEach(sister => sister.Initialize());
    }

    /// <param name="countsUp">Whether the power counts up from its last value instead of changing immediately.</param>
    /// <returns>Completes when the portraits are loaded.</returns>
    public Task Show(TeamTopModel model, bool countsUp)
    {
        TeamModel team = model.Shown;
        using TabModel tabs = TabModel.Of([.. model.Teams.Select((_, page) => $"{page + 1:D2}")], model.Page);
        tabView.Show(tabs);
        indicator.CreateIndicator(model.Teams.Count, isNotDefaltSizeOver: false);
        indicator.SetIndicator(model.Page);
        UpdateTeamName(team.Name);
        UpdateTeamPower(team.GetPower(), countsUp);
        effectCharaTotalValue.SetText($"{team.GetEffectTotal()}%");
        themeBonusValue.SetText(TeamTopCharaTheme.Describe(team.GetThemeTotals()));
        UpdateActiveStatus(model.StatusIsActive);
        if (Object.IsActive)
            entrance.Play();
        foreach (var (view, sister) in sisters.Zip(team.Sisters))
            view.Show(sister);
        return Task.WhenAll(charas.Zip(team.Units, (view, unit) => view.Show(unit)));
    }

    public void UpdateTeamName(string name) => teamNameText.SetText(name);

    public void UpdateActiveStatus(bool isActive) => charas.ForEach(chara => chara.UpdateActiveStatus(isActive));

    /// <summary>Sets the stage's recommended power. If the team has less, its power is red.</summary>
    public void UpdateRecommendedPower(int recommended)
    {
        recommendedPower = recommended;
        teamPower.SetColor(power < recommendedPower ? tooLittle : enough);
    }

    void UpdateTeamPower(int value, bool countsUp)
    {
        power = value;
        if (countsUp)
            teamPower.RollTo(power);
        else
            teamPower.Set(power);
        UpdateRecommendedPower(recommendedPower);
    }

    /// <param name="model">Contains the numbers of rentals; null if no sister can be borrowed here.</param>
    public void UpdateRentals(TeamTopModel? model)
    {
        sisterRentalRoot.SetActive(model is { SisterRentalMaxCount: > 0 } or { IsUnlimitedSisterRental: true });
        if (model is not null)
            sisterRentalCountText.SetText(model.IsUnlimitedSisterRental ? "∞" : $"{model.SisterRentalCount}/{model.SisterRentalMaxCount}");
    }
}
