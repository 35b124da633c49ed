/*
 * Reads a title answer and a data link answer from literal JSON through WireJson.Read, and
 * compares the entities' fields with the values in the text.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class TitleAnswerTests
{
    [Fact]
    public void Title()
    {
        TitleLoginEntity title = WireJson
            .Read<TitleLoginRepository>(
                """
                {"result":{"bg_list":[{"screen_type":3,"bg_id":"home_01"},{"screen_type":6,"bg_id":"shop_02"}],
                "download_data":{"bgm_id":"bgm_12","sub_tutorial_img_list":["034_01","034_02"]},
                "title_movie_url":"","title_movie_file_name":"title_02"}}
                """
            )
            .result;
        Assert.Equal((6, "shop_02"), (title.bg_list[1].screen_type, title.bg_list[1].bg_id));
        Assert.Equal(["034_01", "034_02"], title.download_data!.sub_tutorial_img_list);
        Assert.Equal("title_02", title.title_movie_file_name);
        // With an empty result this object stays null, so whoever uses download_data has to check
        // it first.
        Assert.Null(WireJson.Read<TitleLoginRepository>("""{"result":{}}""").result.download_data);

        DataLinkGatUserEntity account = WireJson
            .Read<DataLinkGatUserRepository>("""{"result":{"open_id":"A1B2","player_name":"ノア","player_rank":31,"error_text":""}}""")
            .result;
        // An empty error_text is kept as an empty text and does not become null, and the Japanese
        // name comes through unchanged.
        Assert.Equal(("A1B2", "ノア", 31, ""), (account.open_id, account.player_name, account.player_rank, account.error_text));
    }
}
