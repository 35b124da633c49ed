/*
 * Reads JSON about the story list, a played story and movies, and checks that nested entries reach
 * the right records. Each answer has its own record type, although keys such as scenario_list and
 * scenario_no recur. The tests share no state.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class StoryAnswerTests
{
    [Fact]
    public void Stories()
    {
        var part = WireJson
            .Read<MainStoryListRepository>(
                """
                {"result":{"part_list":[{"part_number":1001,"is_first_unlock":1,"chapter_list":[{"chapter_no":2,
                "scenario_list":[{"adv_id":21,"scenario_no":"幕間","is_release":1,"release_cost_item":{"item_id":9,
                "cost_count":3}}]}]}]}}
                """
            )
            .result.part_list[0];
        ScenarioDetailEntity episode = part.chapter_list[0].scenario_list[0];
        // scenario_no must be a text, since "幕間" is no number. The ?. is needed because an episode
        // may come without release_cost_item; a null would then fail against 3.
        Assert.Equal(
            (1001, 1, "幕間", 3),
            (part.part_number, part.is_first_unlock, episode.scenario_no, episode.release_cost_item?.cost_count)
        );

        var played = WireJson
            .Read<PlayStoryRepository>(
                """
                {"result":{"scenario_list":[{"adv_id":21,"is_receive":1}],"reward_list":[{"reward_name":"ジェム","reward_count":10}],
                "unlock_scenario_list":[{"chapter_no":3,"scenario_no":1}],
                "continuous_play_scenario_list":[{"chapter_no":2,"adv_id":22,"scenario_no":"2"}],"unlock_list":[{"name":"塔",
                "move_type":5}]}}
                """
            )
            .result;
        // This episode has no release_cost_item key, so the object stays null and is not created
        // with initial values.
        Assert.Null(played.scenario_list[0].release_cost_item);
        // In unlock_scenario_list, scenario_no is the number 1, whereas the episodes carry it as
        // text. The two entry types cannot be merged without breaking one read.
        Assert.Equal(
            ("ジェム", 3, 1),
            (played.reward_list[0].reward_name, played.unlock_scenario_list[0].chapter_no, played.unlock_scenario_list[0].scenario_no)
        );
        // Here scenario_no is the text "2", in quotes, although it looks like a number.
        Assert.Equal(
            (22, "2", "塔"),
            (
                played.continuous_play_scenario_list[0].adv_id,
                played.continuous_play_scenario_list[0].scenario_no,
                played.unlock_list[0].name
            )
        );
    }

    [Fact]
    public void Movies()
    {
        var movie = WireJson
            .Read<AppealMovieRepository>(
                """
                {"result":{"movie_play_list":[{"movie_play_id":6,"movie_file_name":"summer",
                "movie_url":"https://example.com/summer"}]}}
                """
            )
            .result.movie_play_list[0];
        // The id is a number and the file name a text, both from the first entry of the list.
        Assert.Equal((6, "summer"), (movie.movie_play_id, movie.movie_file_name));
    }
}
