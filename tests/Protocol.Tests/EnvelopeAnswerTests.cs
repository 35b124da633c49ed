/*
 * Checks the fields that stand beside result in an answer, and the defaults that remain when the
 * server omits them or sends null. CommonRepository gives access to the envelope, and an
 * endpoint's own repository reads the result out of the same text.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests of the data that every answer of the server contains beside its result.</summary>
public sealed class EnvelopeAnswerTests
{
    [Fact]
    public void The_envelope_stands_beside_the_result()
    {
        const string text = """
            {"code":6003,"error_msg":"受け取り期限が切れています","server_time":1790000000,"is_not_received_login_bonus":1,
            "pfm_data":{"rating":"general","asset_hash":"120","min_app_ver":"1.4.0"},"maint_data":{"maint_flg":1,"title":"メンテナンス"},
            "user_data":{"user_nm":"ルカ","stamina":88,"max_stamina":120,"tutorial_id":14},
            "mission_data":[{"title":"戦闘に勝利する","now_progress":2,"max_progress":5}],
            "result":{"tutorial_id":7,"is_agree_to_terms":1}}
            """;

        // An error code such as 6003 is only data here; Read returns normally, and the caller has
        // to look at code.
        var envelope = WireJson.Read<CommonRepository>(text);
        Assert.Equal((6003, "受け取り期限が切れています", 1), (envelope.code, envelope.error_msg, envelope.is_not_received_login_bonus));
        Assert.Equal(("120", "1.4.0"), (envelope.pfm_data.asset_hash, envelope.pfm_data.min_app_ver));
        Assert.Equal((1, "メンテナンス"), (envelope.maint_data.maint_flg, envelope.maint_data.title));
        Assert.Equal(("ルカ", 88, 120), (envelope.user_data.user_nm, envelope.user_data.stamina, envelope.user_data.max_stamina));
        Assert.Equal((2, 5), (envelope.mission_data![0].now_progress, envelope.mission_data[0].max_progress));
        // The same text is read again as another type. user_data has a tutorial_id of 14 and the
        // result one of 7, so 7 proves that the result was used.
        SignupEntity player = WireJson.Read<SignupRepository>(text).result;
        Assert.Equal((7, 1), (player.tutorial_id, player.is_agree_to_terms));
    }

    [Fact]
    public void What_an_answer_leaves_out_or_nulls_stays_at_its_default()
    {
        var envelope = WireJson.Read<CommonRepository>(
            """{"code":1000,"error_msg":null,"mission_data":null,"user_data":null,"new_key":[{}]}"""
        );
        Assert.Equal((1000, ""), (envelope.code, envelope.error_msg));
        // A null mission_data stays null, unlike the text and the object around it, so callers
        // have to check it.
        Assert.Null(envelope.mission_data);
        Assert.Equal("", envelope.user_data.user_nm);
        Assert.Empty(envelope.cost_mtrl_list);

        var home = WireJson.Read<HomeDataRepository>("""{"result":{"report_info":{},"announcement_popup":null}}""").result;
        // Defaults need not be zero: an empty report_info gives 1, and the missing friend point
        // data gives -1.
        Assert.Equal(1, home.report_info.home_report_id);
        Assert.Equal(-1, home.get_friend_point_data.follow_point);
        Assert.Empty(home.announcement_popup);

        // Even an empty answer yields a result object, so its fields can be read without a null
        // check.
        Assert.Equal(0, WireJson.Read<SignupRepository>("{}").result.tutorial_id);
    }
}
