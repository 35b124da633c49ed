namespace VEM.Quest;

/// <summary>Shows everything about a stage on four tabs. Tapping an enemy or a reward opens its details.</summary>
public sealed class PopupStageDetailPresenter()
    : PopupPresenterBase<PopupStageDetailModel, PopupStageDetailView>("Assets/Prefabs/Popup/Quest/PopupStageDetail.prefab")
{
    protected override async Task Setup(PopupStageDetailModel model, PopupStageDetailView view)
    {
        await view.UpdateView(model);
        QuestStageDetailResultEntity stage = model.DetailRepository;
        Bind(model.Tab.SelectedTab, _ => view.UpdateTabs(model.Tab));
        On(view.OnClickTab, model.Tab.SetSelectedTabValue, Se.Select);
        On(view.EnemyOnClick, touch => OpenEnemyDetail(stage.enemy_list[touch.Id]), Se.Select);
        On(view.FirstRewardOnClick, touch => OpenRewardDetail(RewardDetail.Of(stage.reward_list.first_only[touch.Id])), Se.Select);
        On(view.DoropRewardOnClick, touch => OpenRewardDetail(RewardDetail.Of(stage.reward_list.drop[touch.Id])), Se.Select);
    }

    Task OpenEnemyDetail(QuestStageEnemyEntity enemy) => Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy));
}
