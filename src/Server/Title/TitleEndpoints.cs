/*
 * Tells the client which backgrounds, music and guide pictures belong to the title screen, and
 * records that the player accepts the terms. The title data is read once into a static field and
 * is the same for every player.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The title screen's requests before the game begins.</summary>
sealed class TitleEndpoints : IEndpoints
{
    sealed record Title(
        [Asset(AssetAttribute.Background)] Dictionary<int, string> Backgrounds,
        [Asset(AssetAttribute.Music)] string Music,
        [Asset("Sprites/SubTutorial/{0}.png")] string[] Pages
    );

    static readonly Title title = Tables.Read<Title>("World/Title");

    public void Add(EndpointTable table)
    {
        table.On(ApiName.TitleLogin, LogIn);
        table.On(ApiName.TitleTermAgree, Agree);
    }

    static TitleLoginEntity LogIn(Call call) =>
        new()
        {
            bg_list = [.. title.Backgrounds.Select(each => new BgEntity { screen_type = each.Key, bg_id = each.Value })],
            download_data = new TitleDownloadDataEntity { bgm_id = title.Music, sub_tutorial_img_list = title.Pages },
        };

    static void Agree(Call call)
    {
        // Saved with the tutorial progress; sign-up reports it as is_agree_to_terms. Agreeing
        // again changes nothing.
        call.Player.Get<TutorialBook>().HasAgreed = true;
    }
}
