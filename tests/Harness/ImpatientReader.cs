using VEM.Engine;
using VEM.Story;

namespace VEM.Harness;

/// <summary>Ends every scenario as it begins, so that a test of a screen need not read the stories on its road.</summary>
sealed class ImpatientReader(PlayHost play) : Component
{
    protected override void Update()
    {
        if (!play.ReadsScenarios)
            AdventureController.View?.AdvEngine.Player.End();
    }
}
