using SkiaSharp;
using VEM.ContentBuilding.SmallFigures;
using VEM.Engine;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class SmallFigureTests
{
    [Fact]
    public void Every_figure_can_be_read_and_knows_all_movements()
    {
        Dictionary<string, ContentPiece> pieces = new SmallFigureKit().Pieces(Project.Content).ToDictionary(piece => piece.Key);
        Assert.Contains("Assets/AssetBundles/CharactersSD/sd_1001001/sd_1001001_SkeletonData.asset", pieces.Keys);
        Parallel.ForEach(pieces.Keys.Where(key => key.EndsWith("_SkeletonData.asset")), key =>
        {
            string start = key.Replace("_SkeletonData.asset", "");
            using SkeletonData figure = SkeletonData.Read(
                pieces[key].Make(),
                SkeletonAtlas.Read(pieces[start + ".atlas"].Make(), _ => SKImage.FromEncodedData(pieces[start + ".png"].Make()))
            );
            Assert.Equal(
                ["attack", "laugh", "run", "stand", "victory", "work"],
                figure.Animations.Select(animation => animation.Name).Order()
            );
            Assert.Equal("hit", Assert.Single(figure.FindAnimation("attack")!.Events).Name);
        });
    }
}
