using VEM.ContentBuilding.Cutins;

namespace VEM.ContentBuilding.Entrances;

/// <summary>
/// Makes the skeletons for the entrance of a drawn character: her two forms, the stagings around them, and the cut-ins of the movie.
/// </summary>
public sealed class EntranceKit : IContentKit
{
    const string Folder = "Assets/AssetBundles/GachaCharaAnim/";

    static readonly string code = string.Join(
        ' ',
        ((Type[])[typeof(EntranceKit), typeof(CutinKit), typeof(PortraitKit)]).Select(CodeFingerprint.Of)
    );

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        (EntranceTable table, CutinTable cutins) = (EntranceTable.Read(contentFolder), CutinTable.Read(contentFolder));
        Parts parts = Parts.Read(contentFolder);
        Dictionary<int, Performer> cast = CharacterRecipes.Read(contentFolder).Characters.ToDictionary(who => who.Id, cutins.Of);
        IEnumerable<Form> forms = cast.Values.SelectMany(performer => (Form[])[table.FirstOf(performer, cutins), table.FinalOf(performer)]);
        IEnumerable<Staging> stagings = Directory
            .GetFiles(Path.Combine(contentFolder, "Recipes", "Entrances", "Stagings"), "*.xml")
            .Select(file => new Staging(file, contentFolder));
        return
        [
            .. forms.SelectMany(form =>
                form.Pack(parts).Pieces($"{Folder}HighQuality/general/tf_{form.Performer.Who.Id}/", Fingerprint(form, parts))
            ),
            .. stagings.SelectMany(staging => staging.Pieces($"{FolderOf(staging)}{staging.Name}/", code)),
            .. table.FlipBooks.SelectMany(book =>
            {
                Performer[] actors = [.. book.Panels.Select(panel => cast[panel.Who])];
                return book.Pieces($"{Folder}Cutin/", Fingerprint(book, actors, cutins.Skeletons, parts), actors, cutins, parts);
            }),
        ];
    }

    static string FolderOf(Staging staging) => staging.Folder is { } own ? $"Assets/AssetBundles/{own}/" : Folder;

    static string Fingerprint(params object[] recipes) => $"{code} {SkeletonPack.Code} {JsonSerializer.Serialize(recipes)}";
}
