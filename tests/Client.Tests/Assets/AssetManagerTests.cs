/*
 * Checks how AssetManager answers callbacks, keeps loaded assets for later and gives them back,
 * and how its download during the tutorial ends. Each test publishes files with Start and loads
 * them through the shared manager, whose callbacks append to one list of answers. Dispose empties
 * the manager, because it is reached through a static property and could carry assets into the
 * next test.
 */
using System.Text;
using VEM.Engine.Tests;

namespace VEM.Tests;

public sealed class AssetManagerTests : ClientTestBase
{
    readonly ContentServer server = new();
    readonly List<object?> answers = [];

    static AssetManager Manager => AssetManager.Instance;

    public override void Dispose()
    {
        Manager.ReleaseAll();
        server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The content of each file is its own key, so a loaded string tells which file it came from.
    /// </summary>
    void Start(params (string Label, string[] Keys)[] bundles)
    {
        server.Publish([
            .. bundles.Select(bundle => (bundle.Label, bundle.Keys.Select(key => (key, Encoding.UTF8.GetBytes(key))).ToArray())),
        ]);
        Catalogue.Main = Host.Await(server.StartGame());
    }

    void Load(string path) => Host.Await(Manager.LoadDataAsset<string>(path, answers.Add));

    [Fact]
    public void Every_load_answers_once()
    {
        Start(("all", ["a.txt", "b.txt"]));
        // Both loads begin before either is awaited, so the manager must report that it is
        // loading.
        Task[] loads = [Manager.LoadDataAsset<string>("a.txt", answers.Add), Manager.LoadDataAsset<string>("a.txt", answers.Add)];
        Assert.True(Manager.isLoad());
        Host.Await(Task.WhenAll(loads));
        Load("missing.txt");
        // An asset that was loaded without a callback can be fetched later.
        Host.Await(Manager.LoadDataAsset<string>("b.txt"));
        Assert.Equal("b.txt", Manager.GetDataAsset("b.txt"));
        // The missing file answers with null instead of staying silent, and the load without a
        // callback adds nothing.
        Assert.Equal(["a.txt", "a.txt", null], answers);
        Assert.False(Manager.isLoad());
        // Although "a.txt" was asked for twice, the manager holds only one reference to it.
        Assert.All(AssetWrapper<string>.GetCache(), asset => Assert.Equal(1, asset.ReferenceCount));
    }

    [Fact]
    public void A_battle_takes_its_assets_with_it()
    {
        Start(("all", ["before.txt", "battle.txt"]));
        Load("before.txt");
        // The flag is set between the two loads, so only the second asset belongs to the battle
        // and goes with it.
        Manager.isBattleLoad = true;
        Load("battle.txt");
        Manager.ReleaseBattle();
        Assert.Equal(("before.txt", null), (Manager.GetDataAsset("before.txt"), Manager.GetDataAsset("battle.txt")));
        Manager.Release(Manager.GetDataAsset("before.txt")!);
        Assert.Empty(AssetWrapper<string>.GetCache());
    }

    /// <summary>The download is complete only if every file has arrived. It isn't enough that nothing was reported as failed.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void The_download_beside_the_tutorial_is_complete_or_not(bool breaksOff, int remembered)
    {
        Templates.Get("Prefab/GameManager")!.Instantiate(Root);
        Host.RunUntil(() => GameManager.Instance.IsLoaded);
        GameManager.Instance.SetRating(GameRatingType.general);
        Start(("vem_g", ["g.txt"]), ("vem_r", ["r.txt"]), ("preload", ["p.txt"]));
        server.IsRefusing = breaksOff;

        Manager.StartDownloadInTutorial(1);
        Host.Run(1);
        Catalogue catalogue = Catalogue.Main!;
        // The save remembers 1 only if nothing of "vem_g" is left to download. When the server
        // refuses, it must stay 0, so that an incomplete download isn't taken for a finished one.
        Assert.Equal(remembered, GameManager.Instance.SaveManager.GetValue(SaveManager.Key.Is_PreLoad));
        Assert.Equal(breaksOff, catalogue.DownloadSize(catalogue.Locate("vem_g")) > 0);
        // The rating is general, so the bundle "vem_r" must not be fetched in either case.
        Assert.True(catalogue.DownloadSize(catalogue.Locate("vem_r")) > 0);
    }
}
