using VEM.Network.Domain;

namespace VEM.Server;

static class Guides
{
    /// <param name="guide">The client's number of the guide.</param>
    public static bool HasSeenGuide(this Call call, int guide) => call.Player.Get<GuideBook>().Ids.Contains(guide);
}

/// <summary>The guide pages that explain a screen.</summary>
sealed class GuideEndpoints : IEndpoints
{
    /// <summary>This page is only shown once the hard difficulty is unlocked.</summary>
    const string HardPage = "016_02";

    /// <summary>The guides of the world raid and of its last boss.</summary>
    const int Raid = 50,
        LastBoss = 53;

    sealed record Page([Asset("Sprites/SubTutorial/{0}.png")] string Name);

    static readonly ILookup<string, string> pages = Tables
        .ReadRecipes<Page[]>("Pages")
        .SelectMany(file => file)
        .ToLookup(page => page.Name.Split('_')[0], page => page.Name);

    public void Add(EndpointTable table) =>
        table.On<SubTutorialDataListRequest, SubTutorialDataListEntity>(ApiName.SubTutorialDataList, Show);

    static SubTutorialDataListEntity Show(Call call, SubTutorialDataListRequest request)
    {
        // The last boss's page opens by itself once. A player who opens the guide later wants to read about the whole raid.
        bool asksAgain = !call.Player.Get<GuideBook>().Ids.Add(request.sub_tutorial_id);
        int[] guides = request.sub_tutorial_id == LastBoss && asksAgain ? [LastBoss, Raid] : [request.sub_tutorial_id];
        return new()
        {
            img_list =
            [
                .. guides
                    .SelectMany(guide => pages[$"{guide:000}"])
                    .Where(name => name != HardPage || call.LockOf(Unlocks.Find(Unlocks.Hard)) is null)
                    .Select(name => new SubTutorialDataEntity { sub_tutorial_img_id = name }),
            ],
        };
    }
}
