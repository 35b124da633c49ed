namespace VEM.Battle;

/// <summary>The player's new rank, after a battle or after a stage that was skipped.</summary>
[FromTemplate]
public sealed class ResultRankUp : Component
{
    TimelinePlayer rankUpDirector = null!;
    VEMTextLabel beforeRankUpLv = null!;
    VEMTextLabel afterRankUpLv = null!;

    /// <summary>Shows the new rank. The task ends when it has disappeared again.</summary>
    public async Task Play(int before, int after)
    {
        beforeRankUpLv.SetText($"{before}");
        afterRankUpLv.SetText($"{after}");
        Object.SetActive(true);
        GameUtility.PlaySe(MenuSe.LevelUp);
        await rankUpDirector.PlayToEnd().WaitAsync(Gone);
        Object.SetActive(false);
    }
}
