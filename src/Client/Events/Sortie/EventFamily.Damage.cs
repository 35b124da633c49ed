namespace VEM.Events;

// Stages that reward the damage dealt to the boss. Several kinds of events have them.
public abstract partial class EventFamily<TData>
{
    /// <summary>
    /// Shows the best damage and the rewards for damage instead of the usual rewards. A stage without such rewards keeps the usual panel.
    /// </summary>
    protected async Task ShowDamagePanel(ISortie sortie)
    {
        if (Stage is not EnchantQuestStageDetailEntity { hp_step_data.Length: > 0 } stage)
            return;
        sortie.View.Layout.Show(SortiePart.AutoSale, isShown: false);
        (await sortie.LoadPanel<TeamTopEnchantQuestView>(TeamTopEnchantQuestView.Template)).UpdateView(stage);
    }

    /// <summary>Handles the button of the damage panel.</summary>
    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.DamageRewards ? OpenDamageRewards() : null;

    Task OpenDamageRewards()
    {
        if (Stage is not EnchantQuestStageDetailEntity { hp_step_reward_list.Length: > 0 } stage)
            return Task.CompletedTask;
        var lists = stage.hp_step_reward_list.Select(list => new EnchantRewardListItemModel(
            list,
            stage.highest_total_damage,
            stage.stage_name
        ));
        return Ask<PopupEnchantQuestRewardListPresenter>(new PopupEnchantQuestRewardListModel([.. lists]));
    }
}
