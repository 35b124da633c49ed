/*
 * Feeds literal JSON answers to WireJson.Read and compares fields of the result object that comes
 * back, so no server is needed. The entities' field names serve as the JSON keys, which means that
 * renaming a field breaks its reading.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class TeamAnswerTests
{
    [Fact]
    public void Teams()
    {
        TeamListEntity teams = WireJson
            .Read<TeamListRepository>(
                """
                {"result":{"remain_sister_rental_count":2,"max_sister_rental_count":3,"team_list":[{"team_id":1,"team_name":"一番隊",
                "unit_list":[{"unit_id":1003},{"unit_id":1005}]},
                {"team_id":2,"sister_unit_list":[{"sister_unit_id":50,"is_rental":1}]}]}}
                """
            )
            .result;
        Assert.Equal(
            (2, "一番隊", 1005),
            (teams.remain_sister_rental_count, teams.team_list[0].team_name, teams.team_list[0].unit_list[1].unit_id)
        );
        // Team 1 comes without this key, and Assert.Empty fails on null, so the field has to
        // default to an empty list.
        Assert.Empty(teams.team_list[0].sister_unit_list);
        Assert.Equal((50, 1), (teams.team_list[1].sister_unit_list[0].sister_unit_id, teams.team_list[1].sister_unit_list[0].is_rental));

        TeamUnitListEntity members = WireJson
            .Read<TeamUnitListRepository>("""{"result":{"sister_exchange_shop_id":6,"user_rental_unit_list":[{"no":1,"unit_id":1003}]}}""")
            .result;
        // The answer has user_rental_unit_list but no rental_unit_list. The latter must still be
        // an object with an empty unit_list, or this line would throw.
        Assert.Equal((6, 0), (members.sister_exchange_shop_id, members.rental_unit_list.unit_list.Length));

        StageClearUnitEntity other = WireJson
            .Read<StageClearTeamListRepository>(
                """{"result":{"stage_clear_team_list":[{"user_rank":88,"unit_list":[{"unit_id":1005,"power":5400,"is_have":1}]}]}}"""
            )
            .result.stage_clear_team_list[0]
            .unit_list[0];
        Assert.Equal((1005, 5400, 1), (other.unit_id, other.power, other.is_have));
    }
}
