namespace VEM.Character;

/// <summary>The first page of a character's detail: her levels, figures, skills, abilities and what she wears.</summary>
[FromTemplate]
public sealed class CharaDetailStatusView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Status/CharaDetailStatus.prefab";

    CharaLevelView lvView = null!;
    CharaLevelView loveLvView = null!;
    ScrollingText abilityText = null!;
    SceneObject abilityNone = null!;
    SceneObject AbilityLock = null!;
    VEMTextLabel AbilityLockText = null!;

    /// <summary>Weapon, armour and ornament.</summary>
    EquipCommonIconView[] equipIcon = [];

    CustomEventView[] equipButtons = [];

    [FromTemplate]
    public StatusSwitchView Figures { get; private set; } = null!;

    [FromTemplate]
    public CharaSkillView CharaSkillView { get; private set; } = null!;

    /// <summary>Hidden until a host that can show the pieces asks for it.</summary>
    [FromTemplate]
    public ButtonWrapper EquipDetailButton { get; private set; } = null!;

    /// <summary>The touches of a slot carry its <see cref="EquipPartType"/> as their id.</summary>
    public Observable<CustomEventData> OnClickEquip => equipButtons.Select(slot => slot.OnClick).Merge();

    /// <inheritdoc cref="OnClickEquip"/>
    public Observable<CustomEventData> OnHoldEquip => equipButtons.Select(slot => slot.OnHold_S).Merge();

    protected override void Start()
    {
        EquipDetailButton.Initialize();
        foreach ((int slot, CustomEventView area) in equipButtons.Index())
        {
            area.Initialize(CustomeEventType.Click, CustomeEventType.Hold_S);
            area.UpdateView((int)PartOf(slot), type: 0);
        }
    }

    public void SetActiveEquipDetail(bool isShown) => EquipDetailButton.Object.SetActive(isShown);

    /// <summary>Shows nobody, on the side of the figures.</summary>
    public void AllClear()
    {
        var nobody = new UnitModel();
        UpdateView(nobody);
        Figures.ShowFigures();
    }

    public void UpdateView(UnitModel unit)
    {
        lvView.UpdateView(unit.Growth);
        lvView.UpdateLimitView(unit.LvLimitCount);
        loveLvView.UpdateView(unit.LoveGrowth);
        Figures.StatusView.UpdateView(unit);
        Figures.ResistView.UpdateResistView(unit.Resist);
        CharaSkillView.UpdateSkills(unit.Skills);
        UpdateAbilities(unit.Abilitys);
        UpdateEquip(unit.Equips);
    }

    void UpdateAbilities(IReadOnlyList<AbilityModel> abilities)
    {
        abilityText.SetText(string.Join('\n', abilities.Select(TextOf)));
        abilityNone.SetActive(abilities.Count == 0);
        AbilityLock.SetActive(abilities is [{ IsUnlock: false }, ..]);
        AbilityLockText.SetText(abilities is [var first, ..] ? first.UnlockCondition : "");

        // The cover is for the first alone; a later one must not read as if it were in force.
        static string TextOf(AbilityModel ability, int index) =>
            index == 0 || ability.IsUnlock ? ability.Detail : $"<color=#8a90ac>【{ability.UnlockCondition}】\n{ability.Detail}</color>";
    }

    void UpdateEquip(IReadOnlyList<EquipDataModel> worn)
    {
        foreach ((int slot, EquipCommonIconView icon) in equipIcon.Index())
        {
            EquipDataModel? piece = worn.LastOrDefault(each => each.EquipPart == PartOf(slot));
            icon.Object.SetActive(piece is not null);
            if (piece is null)
                continue;
            icon.Show(piece).Forget();
            // Here every piece is worn, so that mark would only hide it.
            icon.UpdateHasReceived(received: false);
        }
    }

    static EquipPartType PartOf(int slot) => EquipPartType.Weapon + slot;
}
