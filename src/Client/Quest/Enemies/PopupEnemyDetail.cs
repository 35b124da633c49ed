namespace VEM.Quest;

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
