using VEM.Novel;
using VEM.Server;

namespace VEM.Tests;

/// <summary>
/// Tests of the written stories. An episode without a scenario would end immediately and without an error, so only these tests would notice
/// it.
/// </summary>
public sealed class WrittenStoriesTests : ClientTestBase
{
    [Fact]
    public void Every_episode_of_the_world_has_its_scenario()
    {
        Dictionary<string, ChapterFile> chapters = Chapters.All();
        string[] missing =
        [
            .. from episode in EpisodeTable.All
            where episode.Battle is null
            where chapters.GetValueOrDefault(episode.Story.File)?.Scenarios.ContainsKey(episode.Label) != true
            select $"World/Stories, {episode.Id} {episode.Title}: {episode.Story.File}.chapter has no scenario {episode.Label}.",
        ];
        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    [Fact]
    public void A_story_shows_the_stills_that_it_adds_to_the_album()
    {
        Dictionary<string, ChapterFile> chapters = Chapters.All();
        foreach (Episode episode in EpisodeTable.All)
        foreach (Still still in episode.Stills ?? [])
        {
            Assert.Contains($"Sprites/PictureBook/Still/{still.Id}.png", chapters[episode.Story.File].Files);
            Assert.True(Assets.AssetManager.AssetExists($"Assets/AssetBundles/Sprites/PictureBook/Still/Thumb/{still.Id}.png"));
        }
    }
}
