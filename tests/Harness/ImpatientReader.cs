using VEM.Engine;
using VEM.Story;

namespace VEM.Harness;

/// <summary>Ends every scenario as soon as it begins, so that a test of a screen doesn't have to read the stories on the way.</summary>
sealed class ImpatientReader(PlayHost play) : Component
{
    protected override void Update()
    {
        if (!play.ReadsScenarios)
            AdventureController.View?.AdvEngine.Player.End();
    }
}
