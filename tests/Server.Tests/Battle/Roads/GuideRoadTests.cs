/*
 * Plays until Nagisa's effect reaches the players, then counts who shares the smallest cell.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>What the guides teach, seen in a battle.</summary>
public class GuideRoadTests
{
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 4)]
    public void NagisaLetsTheOthersArriveTogether(int slot, int together)
    {
        Witness battle = Of(Grown(Nagisa, Akari, Ruri, Jin, Sora), Sparring(Foes.Jelly), Hands.Using(slot))
            .First(each => each.Until(now => now.Got(onPlayer: true, SkillType.UnisonDamageRateUp)));

        // Notes at cell 0 or below are left out.
        IEnumerable<int> waiting = battle.Player.NoteList.Select(note => note.NoteCount).Where(cell => cell > 0);

        // Cells 3, 3, 5 and 8 give 2: enough for slot 0, too few for slot 1.
        Assert.InRange(waiting.Count(cell => cell == waiting.Min()), together, 4);
    }
}
