/*
 * Shows one roster member in a pane whose pages depend on whether the list holds characters or
 * sisters. InitializeTab must run first, because the kind it stores decides which tab model and
 * which set of pages ShowTab uses. After that, Show fills the fields for the selected member,
 * while ShowTab switches pages without needing the member again. Both paths end in ShowSisterSkill
 * for a sister, since her skill text depends on the selected tab as well as on her.
 */
namespace VEM.Team;

/// <summary>The details of the selected member, on tabs: a character's status, skills and equipment, or a sister's two skills.</summary>
[FromTemplate]
public sealed class TeamStatusView : Component
{
    const int ActiveSkillTab = 0;

    /// <summary>
    /// The order must match tabTargets, because ShowTab activates the page whose index equals the
    /// tab id.
    /// </summary>
    static readonly string[] charaTabs = ["ステータス", "スキル", "装備"];
    static readonly string[] sisterTabs = ["アクティブスキル", "チームスキル"];

    /// <summary>The tabs for characters and for sisters. The selected tab is remembered when the player leaves the screen.</summary>
    readonly Dictionary<UnitType, TabModel> tabsOf = new()
    {
        [UnitType.Chara] = TabModel.Of(charaTabs, selected: 0),
        [UnitType.Sister] = TabModel.Of(sisterTabs, selected: 0),
    };

    UnitType kind;
    /// <summary>
    /// Kept from the last ShowSister so that a tab change can refill the skill text; null after
    /// InitializeTab until a sister is shown.
    /// </summary>
    SisterModel? sister;

    SceneObject InfoRoot = null!;
    SceneObject NoDataRoot = null!;
    CommonIconView icon = null!;
    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;
    TabView tab = null!;

    // Parts for characters
    CharaStatusView figures = null!;

    VEMTextLabel lvText = null!;
    LimitView limit = null!;

    /// <summary>The page of each tab.</summary>
    SceneObject[] tabTargets = [];

    CharaSkillView skill = null!;

    [FromTemplate]
    public TeamEquipView equip { get; private set; } = null!;

    // Parts for sisters
    SceneObject sisterRoot = null!;

    VEMTextLabel activeLvText = null!;
    VEMTextLabel supportLvText = null!;

    /// <summary>The marks for the two kinds of skills, by tab.</summary>
    SceneObject[] skillType = [];

    VEMTextLabel skillNameText = null!;
    ScrollingText skillDetailText = null!;

    public Observable<int> OnClickTab => tab.OnClick;
    public Observable<Unit> OnClickSkillBtn => skill.OnBtnClick;

    TabModel Tabs => tabsOf[kind];

    public void Initialize() => equip.Initialize();

    public void InitializeTab(UnitType kind)
    {
        (this.kind, sister) = (kind, null);
        figures.Object.SetActive(kind == UnitType.Chara);
        sisterRoot.SetActive(kind == UnitType.Sister);
        // Runs after the kind is set, so it reopens the tab last used for this kind, not the other
        // kind's.
        ShowTab(Tabs.GetSelectedTabValue());
    }

    public void ShowTab(int id)
    {
        Tabs.SetSelectedTabValue(id);
        tab.Show(Tabs);
        // With id 1, a character's page 1 becomes active and pages 0 and 2 inactive; for a sister,
        // only the second skill mark stays active.
        foreach (var (place, page) in (kind == UnitType.Chara ? tabTargets : skillType).Index())
            page.SetActive(place == id);
        ShowSisterSkill();
    }

    public void Show(RosterEntry? entry)
    {
        InfoRoot.SetActive(entry is not null);
        NoDataRoot.SetActive(entry is null);
        icon.ShowMember(entry);
        nameText.SetText(entry?.Name ?? "");
        // Null matches neither case, so the detail fields keep their last values while InfoRoot is
        // inactive.
        if (entry is UnitModel unit)
            ShowCharacter(unit);
        else if (entry is SisterModel her)
            ShowSister(her);
    }

    void ShowCharacter(UnitModel unit)
    {
        nickNameText.SetText(unit.NickName);
        lvText.SetText($"{unit.Growth.Lv}/{unit.Growth.MaxLv}");
        limit.UpdateView(unit.LvLimitCount);
        figures.UpdateView(unit);
        skill.UpdateSkills(unit.Skills);
        equip.UpdateData(unit.Equips, unit.IsRental);
    }

    void ShowSister(SisterModel her)
    {
        sister = her;
        nickNameText.SetText("シスター");
        activeLvText.SetText(LevelOf(her.ActiveSkillModel));
        supportLvText.SetText(LevelOf(her.SupportSkillModel));
        ShowSisterSkill();

        static string LevelOf(SisterSkillModel skill) => $"<size=16>LV</size> {skill.Level}/{skill.MaxLevel}";
    }

    void ShowSisterSkill()
    {
        // Every tab other than 0 selects the support skill. Without a sister the result is null,
        // and both texts become empty.
        SisterSkillModel? shown = Tabs.GetSelectedTabValue() == ActiveSkillTab ? sister?.ActiveSkillModel : sister?.SupportSkillModel;
        skillNameText.SetText(shown?.SkillName ?? "");
        skillDetailText.SetText(shown?.SkillDetail ?? "");
    }
}
