/*
 * Applies the rules of theme events to battles, teams and lists. Adjust raises the player's
 * characters before a battle, Settle reports the score and awards trophies after it, and
 * Preference and Mark use the same bonus to form teams and to label characters.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The stages of a theme event are free and fought for a score. So they can't be skipped, and some have trophies.</summary>
sealed class ThemeFamily() : EventFamily(EventKind.Theme)
{
    public override void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        base.Settle(call, battle, result);
        EventStage stage = EventTable.FindStage(battle.Start.Stage)!;
        Theme theme = Theme.Of(stage.Event);
        result.theme_event_data = new() { score = result.stage_score };
        // Only wins are announced as the best of the run. The trophy keeps the best of all runs.
        if (result.is_highest_score == 0)
            return;
        Dictionary<int, TrophyFeat> won = call.Player.Get<TrophyBook>().Won;
        // A trophy belongs to the stage with its number, and reaching exactly the needed score is
        // enough.
        foreach (Trophy trophy in theme.Trophies.Where(each => each.Stage == stage.No && theme.Scores[each.Id] <= result.stage_score))
        {
            // Without an earlier win the comparison with null is false, so the trophy is awarded.
            // A stored 5,000 blocks another 5,000, but not 5,001.
            if (won.GetValueOrDefault(trophy.Id)?.Score >= result.stage_score)
                continue;
            call.AwardTrophy(trophy.Id, FeatOf(call, battle, result.score_detail));
            TrophyLook look = TrophyTable.LookOf(trophy.Id);
            result.theme_event_data.is_new_record = 1;
            // If one battle wins several trophies, all are awarded, but only the last one is
            // shown.
            result.theme_event_data.trophy_data = new()
            {
                item_type = (int)RewardKind.Item,
                item_id = look.Id,
                rarity = look.Rarity,
                illust_id = look.Illust,
            };
        }
    }

    protected override bool HasSkip(EventStage stage) => false;

    protected override void Adjust(EventVisit visit, EventStage stage, BattleStartRequestEntity order, BattleStartResultEntity setup)
    {
        foreach (BattleStartUnitListEntity member in setup.player_unit_list)
            Theme.Of(visit.Event).BonusOf(member.unit_id).Raise(member);
        // Raise has just changed the members' HP, so the team's total must be summed again after
        // the loop.
        setup.player_team_hp = setup.player_unit_list.Sum(member => member.hp);
    }

    /// <summary>
    /// In whole percent, rounded down: a total of 1,250 gives 12, and less than 100 gives no
    /// preference.
    /// </summary>
    protected override int Preference(GameEvent of, EventTeamAutoRequestEntity request, Character who) =>
        request.is_priority_theme_unit.IsSet() ? Theme.Of(of).BonusOf(who.Id).Total / 100 : 0;

    protected override void Mark(GameEvent of, UnitEntity[] characters, SisterEntity[] sisters)
    {
        // Theme tags apply to characters only, so the sisters stay unmarked.
        foreach (UnitEntity character in characters)
            character.buff_effect = Theme.Of(of).BonusOf(character.unit_id).AsBuffs();
    }
}
