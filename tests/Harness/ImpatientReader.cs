using VEM.Engine;
using VEM.Story;

namespace VEM.Harness;

/// <summary>Ends scenarios as soon as they begin, unless the test wants to read them.</summary>
sealed class ImpatientReader(PlayHost play) : Component
{
    protected override void Update()
    {
        if (!play.ReadsScenarios)
            AdventureController.View?.AdvEngine.Player.End();
    }
}
