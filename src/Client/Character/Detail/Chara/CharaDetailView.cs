namespace VEM.Character;

/// <summary>The detail of a character. All tabs of a scene share it, and so it is what knows whose data is stale.</summary>
[FromTemplate]
public sealed class CharaDetailView : DetailView
{
    public const string Template = "Assets/Prefabs/View/Chara/CharaDetailView.prefab";

    static readonly (string, string) usualStance = (UsualFace, "weapon_1");

    /// <summary>The tabs whose last answer still holds.</summary>
    readonly HashSet<CharaDetailTabType> fresh = [];

    /// <summary>By <see cref="CharaDetailButtonType"/>.</summary>
    ButtonWrapper[] btns = [];

    SpriteView specificIcon = null!;
    RarityView rarityView = null!;
    AttributeView attackType = null!;
    TypePanelView AttackTypePanelView = null!;
    Image coreLvIcon = null!;

    /// <summary>From core level 1 on.</summary>
    [FromTemplate]
    Sprite[] coreLvIcons = [];

    PortraitZoomView zoom = null!;

    string? cardPath;

    /// <summary>Her face, and the animation that says what her right arm does.</summary>
    (string Face, string Arm) stance = usualStance;

    /// <summary>The choice of equipment is built below it.</summary>
    [FromTemplate]
    public SceneObject EquipListRoot { get; private set; } = null!;

    /// <summary>Whether the portrait shows her second form.</summary>
    public bool Transformed { get; private set; }

    public Observable<Unit> OnClickBtn(CharaDetailButtonType button) => btns[(int)button].OnClick;

    public void SetButtonActive(CharaDetailButtonType button, bool isShown) => btns[(int)button].Object.SetActive(isShown);

    public void GiveWayToList(bool isListShown)
    {
        Ui.Object.SetActive(!isListShown);
        zoom.Object.SetActive(!isListShown);
        UIUtility.Fade(isListShown ? EquipListRoot : Ui.Object, FadeSeconds, from: 0, to: 1);
    }

    /// <summary>Lets every tab ask the server again when it is next shown.</summary>
    public void UpdateTabFlag() => fresh.Clear();

    public bool IsStale(CharaDetailTabType tab) => !fresh.Contains(tab);

    public void MarkFresh(CharaDetailTabType tab) => fresh.Add(tab);

    /// <summary>Her name, her stars and her marks.</summary>
    public void UpdateUnit(UnitModel unit)
    {
        CharaNameRoot.UpdateView(unit, unit.NickName);
        rarityView.UpdateRarity(unit.Rarity, unit.MaxRarity, isForceActive: false);
        int attack = unit.SpEquipTypes is [var first, ..] ? (int)first : 0;
        attackType.UpdateEquipAttribute((int)EquipPartType.Weapon, attack);
        AttackTypePanelView.SetType(attack);
        // The picture book does not know how she attacks.
        AttackTypePanelView.Object.SetActive(attack > 0);
        coreLvIcon.Sprite = coreLvIcons.ElementAtOrDefault(unit.CoreLv - 1);
        coreLvIcon.Object.SetActive(coreLvIcon.Sprite is not null);
        SetButtonActive(CharaDetailButtonType.Specific, unit.IsSpecificGauge());
        if (unit.IsSpecificGauge())
            specificIcon.UpdateRender(unit.GetSpecificGaugeIconPath()).Forget();
    }

    /// <summary>Loads her portrait in one of her two forms. Only the second has effects and a card.</summary>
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

    /// <summary>Not on every tab she stands alike.</summary>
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

    /// <summary>The next visit may show somebody without tabs.</summary>
    public override Task Hide()
    {
        stance = usualStance;
        return base.Hide();
    }

    public override void Calm() => Portrait.UpdateStance(stance.Face, stance.Arm);

    /// <summary>Lets her card appear behind her; it is held only while it shows.</summary>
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
