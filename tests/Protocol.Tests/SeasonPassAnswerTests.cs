/*
 * Reads a season pass with two reward steps and checks its flags, its point data and both forms of
 * the optional second premium track. The steps differ on purpose: the first has that track as
 * null, the second as an object.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class SeasonPassAnswerTests
{
    [Fact]
    public void Season_pass()
    {
        var pass = WireJson
            .Read<SeasonPassTopRepository>(
                """
                {"result":{"season_pass_id":3,"is_premium":1,"is_premium_2":0,"season_point_data":{"product_id":71,
                "next_achieved_value":-1,"product_detail_data":{"reward_count":100,"have_count":640},
                "cost_mtrl_list":[{"item_type":99,"item_count":30}]},
                "reward_data_list":[{"normal_data":{"need_count":100,"reward_list":[{"reward_id":1,"is_unlock":1}]},
                "premium_data":{"need_count":100,"is_main":1,"reward_list":[]},"premium_2_data":null},
                {"normal_data":{"need_count":200},"premium_data":{"need_count":200},"premium_2_data":{"need_count":200,"is_loop":1}}]}}
                """
            )
            .result;
        // A next_achieved_value of -1 must pass through unchanged. have_count 640 is taken from
        // product_detail_data, where reward_count is 100, so the two cannot be swapped unnoticed.
        Assert.Equal(
            (1, 0, -1, 640, 30),
            (
                pass.is_premium,
                pass.is_premium_2,
                pass.season_point_data.next_achieved_value,
                pass.season_point_data.product_detail_data.have_count,
                pass.season_point_data.cost_mtrl_list[0].item_count
            )
        );
        Assert.Equal((100, 1), (pass.reward_data_list[0].normal_data.need_count, pass.reward_data_list[0].premium_data.is_main));
        Assert.Empty(pass.reward_data_list[0].premium_data.reward_list);
        // The null track must stay null and not turn into a record with initial values, or it
        // would look like a real step.
        Assert.Null(pass.reward_data_list[0].premium_2_data);
        // If the track were missing, ?. would give null and the comparison with 1 would fail
        // cleanly instead of throwing.
        Assert.Equal(1, pass.reward_data_list[1].premium_2_data?.is_loop);
    }
}
