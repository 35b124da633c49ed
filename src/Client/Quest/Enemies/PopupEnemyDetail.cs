namespace VEM.Quest;

public sealed class PopupEnemyDetailModel(QuestStageEnemyEntity enemy) : ReadingPopupModel
{
    public EnemyDataModel EnemyData { get; } = new(enemy);

    /// <summary>Its figures mean nothing where only the damage counts: resistances alone are shown.</summary>
    public bool IsDamageChallenge { get; init; }

    /// <summary>Whether its special skills are listed too, if it has any.</summary>
    public bool WithSpSkills { get; init; }
}

public sealed class PopupEnemyDetailView : PopupViewBase
{
    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel enemyName = null!;

    [FromTemplate]
    VEMTextLabel enemyDetail = null!;

    [FromTemplate]
    RaceView raceView = null!;

    [FromTemplate]
    TypePanelView raceTypePanelView = null!;

    [FromTemplate]
    AttributeView attackTypeView = null!;

    [FromTemplate]
    TypePanelView attackTypePanelView = null!;

    [FromTemplate]
    StatusSwitchView figures = null!;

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
        SkillView.UpdateView(enemy.ExSkills, popup.WithSpSkills ? enemy.SpSkills : [], enemy.Characteristics);
        return base.UpdateView(model);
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

/// <summary>Shows one enemy of a stage. Each of its plates of skills opens a popup that tells more.</summary>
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
