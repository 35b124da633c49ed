namespace VEM.Quest;

public sealed class PopupEnemyDetailModel(QuestStageEnemyEntity enemy) : ReadingPopupModel
{
    public EnemyDataModel EnemyData { get; } = new(enemy);

    /// <summary>
    /// Whether only the damage counts in this battle. If so, only the enemy's resistances are shown, because its other values don't matter.
    /// </summary>
    public bool IsDamageChallenge { get; init; }
}

[FromTemplate]
public sealed class PopupEnemyDetailView : PopupViewBase
{
    const int FirstMonster = 3_000_000;

    /// <summary>The least free height in which the enemy's figure is shown. A smaller figure would show less than the icon.</summary>
    const float LeastFigure = 150;

    /// <summary>The share of the free height that the enemy's body fills. Wings and shadows reach beyond the body.</summary>
    const float FigureShare = 0.82f;

    /// <summary>The distance between the bones "camera2" and "camera3" of a monster, as a share of the monster's height.</summary>
    const float FromMiddleToLow = 0.3f;

    CommonIconView icon = null!;
    VEMTextLabel enemyName = null!;
    VEMTextLabel enemyDetail = null!;
    RaceView raceView = null!;
    TypePanelView raceTypePanelView = null!;
    AttributeView attackTypeView = null!;
    TypePanelView attackTypePanelView = null!;
    StatusSwitchView figures = null!;

    /// <summary>The enemy's figure, in the middle of the space below the skills.</summary>
    CharacterView figure = null!;

    [FromTemplate]
    public PopupEnemySkillView SkillView { get; private set; } = null!;

    public Observable<Unit> OnClickChangeBtn => figures.OnClickChange;

    public override Task UpdateView(IModel model)
    {
        var popup = (PopupEnemyDetailModel)model;
        EnemyDataModel enemy = popup.EnemyData;
        ShowWhoItIs(enemy.Entity);
        figures.StatusView.UpdateView(enemy.Entity.power, enemy.Status);
        figures.ResistView.UpdateResistView(enemy.Resist);
        if (popup.IsDamageChallenge)
            figures.ShowResistancesOnly();
        SkillView.UpdateView(enemy.ExSkills, enemy.SpSkills, enemy.Characteristics);
        ShowFigure(enemy.Entity.unit_illust_id, SkillView.Spare).Forget();
        return base.UpdateView(model);
    }

    /// <summary>Shows the figure of a monster, if its skills leave enough space.</summary>
    async Task ShowFigure(int id, float room)
    {
        if (id < FirstMonster || room < LeastFigure)
            return;
        string path = LoadCharacterSkeleton.GetCharacterSkeletonPath(id, "_m1");
        await figure.UpdateEventChara(path, "face1", hasWeapon: true, transformed: false, isCard: false);
        if (figure.Chara is not { } body || body.FindBone("camera2") is not { } middle || body.FindBone("camera3") is not { } low)
            return;
        float height = (middle.Y - low.Y) / FromMiddleToLow / body.GetAssetScale();
        float scale = FigureShare * room / height;
        figure.Place.LocalScale = new Vector3(scale, scale, 1);
        figure.Place.AnchoredPosition = new Vector2(0, room / 2 - middle.Y / body.GetAssetScale() * scale);
    }

    public void UpdateStatusChange() => figures.UpdateStatusChange();

    void ShowWhoItIs(QuestStageEnemyEntity enemy)
    {
        icon.UpdateEnemy(enemy).Forget();
        enemyName.SetText(enemy.unit_name);
        enemyDetail.SetText(enemy.unit_detail);
        raceView.UpdateRace(enemy.camp);
        raceTypePanelView.SetType(enemy.camp);
        attackTypeView.UpdateEquipAttribute((int)EquipPartType.Weapon, enemy.attack_type);
        attackTypePanelView.SetType(enemy.attack_type);
    }
}

/// <summary>Shows the details of one enemy. A tap on a panel of skills opens a popup with their descriptions.</summary>
public sealed class PopupEnemyDetailPresenter()
    : PopupPresenterBase<PopupEnemyDetailModel, PopupEnemyDetailView>("Assets/Prefabs/Popup/Common/PopupEnemyDetail.prefab")
{
    protected override async Task Setup(PopupEnemyDetailModel model, PopupEnemyDetailView view)
    {
        await view.UpdateView(model);
        EnemyDataModel enemy = model.EnemyData;
        PopupEnemySkillView plates = view.SkillView;
        On(view.OnClickChangeBtn, view.UpdateStatusChange, Se.Select);
        On(plates.OnClickSkills, () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(enemy.ExSkills)), Se.Select);
        On(plates.OnClickSpSkills, () => Ask<PopupSpSkillDetailPresenter>(new PopupSkillDetailModel(enemy.TriggeredSkills)), Se.Select);
        On(
            plates.OnClickCharacteristics,
            () => Ask<PopupCharacteristicPresenter>(new PopupCharacteristicModel(enemy.Characteristics)),
            Se.Select
        );
    }
}
