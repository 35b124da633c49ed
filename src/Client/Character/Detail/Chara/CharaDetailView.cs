namespace VEM.Character;

/// <summary>
/// The view of a character's detail screen. All tabs of a scene share it, so it also records which tabs have outdated data.
/// </summary>
[FromTemplate]
public sealed class CharaDetailView : DetailView
{
    public const string Template = "Assets/Prefabs/View/Chara/CharaDetailView.prefab";

    static readonly (string, string) usualStance = (UsualFace, "weapon_1");

    /// <summary>The tabs whose data is up to date.</summary>
    readonly HashSet<CharaDetailTabType> fresh = [];

    /// <summary>One button for each <see cref="CharaDetailButtonType"/>.</summary>
    ButtonWrapper[] btns = [];

    SpriteView specificIcon = null!;
    RarityView rarityView = null!;
    AttributeView attackType = null!;
    TypePanelView AttackTypePanelView = null!;
    Image coreLvIcon = null!;

    /// <summary>One icon for each core level, starting with level 1.</summary>
    [FromTemplate]
    Sprite[] coreLvIcons = [];

    PortraitZoomView zoom = null!;

    string? cardPath;

    /// <summary>The character's face, and the animation that sets her right arm.</summary>
    (string Face, string Arm) stance = usualStance;

    /// <summary>The parent of the list from which the character's equipment is chosen.</summary>
    [FromTemplate]
    public SceneObject EquipListRoot { get; private set; } = null!;

    /// <summary>Whether the portrait shows the character's second form.</summary>
    public bool Transformed { get; private set; }

    public Observable<Unit> OnClickBtn(CharaDetailButtonType button) => btns[(int)button].OnClick;

    public void SetButtonActive(CharaDetailButtonType button, bool isShown) => btns[(int)button].Object.SetActive(isShown);

    public void GiveWayToList(bool isListShown)
    {
        Ui.Object.SetActive(!isListShown);
        zoom.Object.SetActive(!isListShown);
        UIUtility.Fade(isListShown ? EquipListRoot : Ui.Object, FadeSeconds, from: 0, to: 1);
    }

    /// <summary>Marks the data of all tabs as outdated, so that each fetches it again when it is next shown.</summary>
    public void UpdateTabFlag() => fresh.Clear();

    public bool IsStale(CharaDetailTabType tab) => !fresh.Contains(tab);

    public void MarkFresh(CharaDetailTabType tab) => fresh.Add(tab);

    /// <summary>Shows the character's name, stars and icons.</summary>
    public void UpdateUnit(UnitModel unit)
    {
        CharaNameRoot.UpdateView(unit, unit.NickName);
        rarityView.UpdateRarity(unit.Rarity, unit.MaxRarity, isForceActive: false);
        int attack = unit.SpEquipTypes is [var first, ..] ? (int)first : 0;
        attackType.UpdateEquipAttribute((int)EquipPartType.Weapon, attack);
        AttackTypePanelView.SetType(attack);
        // The attack type is unknown if the data comes from the picture book.
        AttackTypePanelView.Object.SetActive(attack > 0);
        coreLvIcon.Sprite = coreLvIcons.ElementAtOrDefault(unit.CoreLv - 1);
        coreLvIcon.Object.SetActive(coreLvIcon.Sprite is not null);
        SetButtonActive(CharaDetailButtonType.Specific, unit.IsSpecificGauge());
        if (unit.IsSpecificGauge())
            specificIcon.UpdateRender(unit.GetSpecificGaugeIconPath()).Forget();
    }

    /// <summary>Loads the character's portrait in one of her two forms. Only the second has effects and a card.</summary>
    public Task UpdateChara(UnitModel unit, bool transformed)
    {
        IPictureModel picture = unit.Picture.SetTransformed(Transformed = transformed);
        cardPath = picture.GetCardPath();
        return ChangePortrait(unit.GetIdValue(), async () =>
        {
            await Portrait.UpdateChara(picture.GetCharaPath(), stance.Face, hasWeapon: true, transformed);
            Calm();
            await Portrait.UpdateEffect(
                hasEffect: transformed,
                picture.GetFrontEffectPath(),
                picture.GetBackEffectPath(),
                "eff_1",
                picture.GetBack2EffectPath()
            );
        });
    }

    /// <summary>Sets the face and the pose that belong to a tab.</summary>
    public void TakeStance(CharaDetailTabType tab)
    {
        stance = tab switch
        {
            CharaDetailTabType.StrengthenChara => (UsualFace, "weapon_1_1"),
            CharaDetailTabType.ExSkill => ("face8", "weapon_1_1"),
            CharaDetailTabType.LimitRelease => (UsualFace, "weapon_0"),
            CharaDetailTabType.LimitBreak => ("face9", "weapon_1"),
            CharaDetailTabType.Love => ("face7", "weapon_0"),
            _ => usualStance,
        };
        Calm();
    }

    /// <summary>Also resets the face and the pose.</summary>
    public override Task Hide()
    {
        stance = usualStance;
        return base.Hide();
    }

    public override void Calm() => Portrait.UpdateStance(stance.Face, stance.Arm);

    /// <summary>Loads the card behind the character, and fades it in.</summary>
    public async Task ShowCard()
    {
        CardLayer.Alpha = 0;
        await Portrait.UpdateCard(hasCard: Transformed, cardPath, attribute: 0);
        if (!IsDestroyed)
            UIUtility.Fade(CardLayer.Object, FadeSeconds, from: 0, to: 1);
    }

    public void HideCard() => UIUtility.Fade(CardLayer.Object, FadeSeconds, CardLayer.Alpha, to: 0, oncomplete: Portrait.Card!.Unload);

    CanvasGroup CardLayer => Portrait.Card!.Object.GetOrAdd<CanvasGroup>();

    public override async Task Maximize()
    {
        await Task.WhenAll(base.Maximize(), ShowCard());
        zoom.Begin();
    }

    public override Task UnMaximize()
    {
        zoom.End();
        HideCard();
        return base.UnMaximize();
    }
}
