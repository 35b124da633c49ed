/*
 * Reads one vote answer from literal JSON through WireJson.Read and checks numbers, a nested
 * object and three lists of the entity that results.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class VoteAnswerTests
{
    [Fact]
    public void A_vote_answers_with_the_whole_vote_and_the_new_rewards()
    {
        var vote = WireJson
            .Read<PopuplarityVoteExecRepository>(
                """
                {"result":{"popularity_vote_secret_worst_rank":21,"unit_list":[{"character_id":1,"unit_id":1001,"rank":-1,
                "individual_vote_count":5,"all_vote_count":-2}],
                "vote_item_data":{"item_id":60,"have_count":8},"reward_list":[{"reward_name":"称号","need_value":10,"is_get":0}],
                "get_reward_data_list":[{"reward_id":3,"need_value":5,"is_get":1}]}}
                """
            )
            .result;
        PopuplarityUnitDataEntity unit = vote.unit_list[0];
        // The rank of -1 and the vote count of -2 have to arrive as they are: reading neither
        // clamps nor refuses negative numbers.
        Assert.Equal(
            (21, -1, 5, -2, 8),
            (
                vote.popularity_vote_secret_worst_rank,
                unit.rank,
                unit.individual_vote_count,
                unit.all_vote_count,
                vote.vote_item_data.have_count
            )
        );
        Assert.Equal(("称号", 10), (vote.reward_list[0].reward_name, vote.reward_list[0].need_value));
        // Both reward lists have a need_value, 10 in reward_list and 5 here, so a mix-up of the
        // two lists would show.
        Assert.Equal(
            (3, 5, 1),
            (vote.get_reward_data_list[0].reward_id, vote.get_reward_data_list[0].need_value, vote.get_reward_data_list[0].is_get)
        );
    }
}
