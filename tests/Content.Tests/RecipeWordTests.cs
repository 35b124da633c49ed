using VEM.ContentBuilding.Portraits;
using VEM.ContentBuilding.SmallFigures;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class RecipeWordTests
{
    static readonly CharacterRecipe who = CharacterRecipes.Read(Project.Content).Characters[0];

    [Fact]
    public void Words_that_cannot_be_drawn_fail_with_their_names()
    {
        (string[] Words, Action Draw)[] cases =
        [
            (["flying"], () => FigureArtist.Draw(who with { Pose = "flying" })),
            (["haughty"], () => FigureArtist.Draw(who with { Face = who.Face with { Bearing = "haughty" } })),
            // Each is valid, but the weapon lies on both hands.
            (["ledger", "hip"], () => FigureArtist.Draw(who with { Weapon = "ledger", Pose = "hip" })),
            (["flying"], () => SmallFigureKit.Make(who with { Pose = "flying" })),
            (["parasol"], () => SmallFigureKit.Make(who with { Accessories = ["parasol"] })),
            (["trident"], () => SmallFigureKit.Make(who with { Weapon = "trident" })),
        ];

        Assert.All(cases, row =>
        {
            string message = Assert.Throws<InvalidDataException>(row.Draw).Message;
            Assert.All(row.Words, word => Assert.Contains($"'{word}'", message));
        });
    }
}
