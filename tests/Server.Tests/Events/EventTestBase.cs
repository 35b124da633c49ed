/*
 * Gives the event tests their common steps: Begin prepares the player and the clock, Start and End
 * are the two halves of a battle, and Fight joins them. The report of End names no stage, so it
 * belongs to the battle that was started last. Skip and AssertRefused complete the set, and the
 * latter judges the Envelope of the request just awaited, so it has to come before the next one.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>A test in an event. The player has already come far in the game, and fights with the first team.</summary>
public abstract class EventTestBase : ServerTestBase
{
    /// <summary>
    /// Signs in, and moves the clock to noon of the first day of the event's next run. The stages in <paramref name="cleared"/> already
    /// have the highest rank.
    /// </summary>
    protected async Task Begin(int quest, params int[] cleared)
    {
        await SignIn();
        Time.Now = new DateTimeOffset(Arrange(call => call.VisitEvent(quest).Run.Next()).FirstMinute.AddHours(12), Time.Now.Offset);
        Arrange(call =>
        {
            // Writes the results straight into the progress, without battles. Number 101 of quest
            // 200001 becomes the key 200001101.
            foreach (int number in cleared)
                call.VisitEvent(quest).Progress.Stages.Results[quest * 1000 + number] = new(StageRules.Values.TopRank);
        });
    }

    protected async Task<BattleStartResultEntity> Start(int stage, int boost = 0) =>
        (
            await Ask<BattleStartRepository>(
                ApiName.BattleStart,
                new BattleStartRequestEntity
                {
                    stage_id = stage,
                    team_id = 1,
                    boost_setting = boost,
                }
            )
        ).result;

    /// <summary>
    /// An enemyHp of 0 reports a win. The check of the waves makes a refused start fail here and
    /// not later in End.
    /// </summary>
    protected async Task<BattleEndBattleResultDataEntity> Fight(int stage, long enemyHp = 0, long damage = 0, bool retires = false)
    {
        BattleStartResultEntity setup = await Start(stage);
        Assert.NotEmpty(setup.wave_list);
        return await End(setup, enemyHp, damage, retires);
    }

    protected async Task<BattleEndBattleResultDataEntity> End(
        BattleStartResultEntity setup,
        long enemyHp = 0,
        long damage = 0,
        bool retires = false
    )
    {
        var report = new BattleEndRequestEntity { is_retire = retires.AsFlag() };
        report.battle_data.player_team_hp = setup.player_team_hp;
        // Each wave gets the same values, so a damage of 50 over three waves is reported as 50
        // three times.
        report.battle_data.wave_result =
        [
            .. setup.wave_list.Select(_ => new BattleEndWaveResultEntity
            {
                enemy_team_hp = enemyHp,
                total_damage = damage,
                turn = 10,
            }),
        ];
        return (await Ask<BattleEndRepository>(ApiName.BattleEnd, report)).result.battle_result_data;
    }

    /// <summary>
    /// Returns the whole answer, so that a caller can expect a refusal without touching the result.
    /// </summary>
    protected Task<BattleSkipRepository> Skip(int stage, int runs) =>
        Ask<BattleSkipRepository>(
            ApiName.BattleSkip,
            new BattleSkipRequestEntity
            {
                stage_id = stage,
                team_id = 1,
                exec_count = runs,
            }
        );

    protected void AssertRefused() => Assert.Equal(Refusal.NoticeOnly, Envelope.code);
}
