namespace VEM.Server;

/// <summary>A box gacha has no stages. Its item drops in the main quest, whose sortie screen asks it for the bonuses of teams.</summary>
sealed class BoxFamily() : EventFamily(EventKind.Box), IMainStageFinds
{
    const int ItemsPerStamina = 4;

    public IEnumerable<Reward> Promise(Call call, Stage stage) =>
        call.MainQuestBox() is { } box ? [Reward.Item(box.Items[0], stage.Stamina * ItemsPerStamina)] : [];

    public IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs) =>
        call.MainQuestBox() is { } box ? [box.FoundBy(team, stage.Stamina * ItemsPerStamina).Times(runs)] : [];
}
