namespace VEM.Team;

// Stages whose result is damage, in whichever family.
public abstract partial class QuestFamily
{
    /// <summary>Shows the best damage and the steps in the place of the rewards. A stage without steps keeps those.</summary>
    protected async Task ShowDamagePanel(ISortie sortie)
    {
        if (Stage is not EnchantQuestStageDetailEntity { hp_step_data.Length: > 0 } stage)
            return;
        sortie.View.Layout.Show(SortiePart.AutoSale, isShown: false);
        (await sortie.LoadPanel<TeamTopEnchantQuestView>(TeamTopEnchantQuestView.Template)).UpdateView(stage);
    }

    /// <summary>What the button in that panel opens.</summary>
    public Task OpenDamageRewards()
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
