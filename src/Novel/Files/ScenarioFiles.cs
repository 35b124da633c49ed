namespace VEM.Novel;

/// <summary>The pictures that are in memory. Portraits are large, so only those that are visible or needed soon are loaded.</summary>
public sealed class ScenarioFiles(IScenarioSource source)
{
    readonly Dictionary<string, (Task<object?> Asset, CancellationTokenSource Wanted)> files = [];

    /// <summary>Starts to load these pictures, and releases all others.</summary>
    internal void Keep(IEnumerable<GraphicInfo> graphics)
    {
        Dictionary<string, GraphicInfo> wanted = graphics.DistinctBy(graphic => graphic.FileName).ToDictionary(graphic => graphic.FileName);
        foreach (string name in files.Keys.Except(wanted.Keys).ToArray())
        {
            files.Remove(name, out var file);
            file.Wanted.Cancel();
            file.Wanted.Dispose();
        }
        foreach (GraphicInfo graphic in wanted.Values.Where(graphic => !files.ContainsKey(graphic.FileName)))
        {
            var life = new CancellationTokenSource();
            Task<object?> asset = Load(graphic, life.Token);
            asset.Forget();
            files[graphic.FileName] = (asset, life);
        }
    }

    /// <summary>
    /// Returns whether a picture has finished loading, even if this has failed. The scenario then continues without the picture.
    /// </summary>
    internal bool IsReady(GraphicInfo graphic) => files[graphic.FileName].Asset.IsCompleted;

    internal object? this[GraphicInfo graphic] =>
        files[graphic.FileName].Asset is { IsCompletedSuccessfully: true } load ? load.Result : null;

    async Task<object?> Load(GraphicInfo graphic, CancellationToken unwanted) =>
        graphic.Type switch
        {
            GraphicType.Picture => await source.Load<Sprite>(graphic.FileName, unwanted),
            GraphicType.Template => await source.Load<Template>(graphic.FileName, unwanted),
            _ => await source.Load<SkeletonData>(graphic.FileName, unwanted),
        };
}
