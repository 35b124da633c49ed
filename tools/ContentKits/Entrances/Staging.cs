namespace VEM.ContentBuilding.Entrances;

/// <summary>
/// A skeleton of flat drawings, from a file in <c>Recipes/Entrances/Stagings</c>. Its format is described in docs/content.md.
/// </summary>
sealed class Staging
{
    readonly XElement root;
    readonly Drawing[] drawings;

    /// <summary>A picture in the colours of one skin.</summary>
    sealed record Drawing(string Name, string Skin, string Svg, float Density)
    {
        public string Region => $"{Name}_{Skin}";
    }

    public Staging(string file, string contentFolder)
    {
        (Name, root) = (Path.GetFileNameWithoutExtension(file), XElement.Load(file));
        drawings = [.. root.Elements("Picture").SelectMany(picture => InEachSkin(picture, contentFolder))];
    }

    public string Name { get; }

    /// <summary>The folder below <c>Assets/AssetBundles</c>; null if it belongs to an entrance.</summary>
    public string? Folder => (string?)root.Attribute("folder");

    public ContentPiece[] Pieces(string folder, string code)
    {
        var figure = new Lazy<Figure>(Paint);
        // The pack only arranges the drawings on a page. Bones and slots are made here, because several slots can show the same drawing.
        ContentPiece[] pieces = new SkeletonPack(Name, () => new(figure.Value, [], Density: 1)).Pieces(
            folder,
            $"{code} {root} {JsonSerializer.Serialize(drawings)}"
        );
        return [pieces[0] with { Make = () => Rig(figure.Value).Write() }, .. pieces[1..]];
    }

    IEnumerable<Drawing> InEachSkin(XElement picture, string contentFolder)
    {
        string svg = File.ReadAllText(Path.Combine(contentFolder, $"{picture.Text("svg")}.svg"));
        var plain = new Drawing(picture.Text("name"), Figure.AllSkins, svg, (float?)picture.Attribute("density") ?? 1);
        if (!svg.Contains('{'))
            return [plain];
        return from skin in root.Elements("Skin")
            where skin.Attributes().Count() > 1
            let colored = skin.Attributes().Aggregate(svg, (text, color) => text.Replace($"{{{color.Name}}}", color.Value))
            select plain with
            {
                Skin = skin.Text("name"),
                Svg = colored,
            };
    }

    Figure Paint()
    {
        var figure = new Figure { Bottom = float.MaxValue };
        figure.Bone("root", null, SKPoint.Empty);
        foreach (Drawing drawing in drawings)
        {
            using SKImage image = SvgPainter.Draw(drawing.Svg, drawing.Density);
            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(image.Info.Rect).DrawImage(image, 0, 0, SKSamplingOptions.Default);
            figure.Parts.Add(new FigurePart(new(drawing.Region, "root"), recorder.EndRecording(), image.Info.Rect));
        }
        return figure;
    }

    SkeletonFile Rig(Figure figure)
    {
        Prop[] props = [.. Prop.Below(root)];
        Prop[] shown = [.. props.Where(prop => prop.Pictures.Length > 0)];
        string[] skins = [.. root.Elements("Skin").Select(skin => skin.Text("name")).Prepend(Figure.AllSkins).Distinct()];
        return new SkeletonFile(
            Name,
            Scale: 0.01f,
            $"{Name}.atlas",
            [.. props.Select(prop => prop.Bone).Prepend(new BoneRow("root", null, 0, 0, null, null, null))],
            [.. shown.Select(prop => prop.Slot)],
            skins.ToDictionary(skin => skin, skin => shown.ToDictionary(prop => prop.Name, prop => Attachments(prop, skin, figure))),
            root.Elements("Animation").ToDictionary(animation => animation.Text("name"), animation => Film(animation, props, shown))
        );
    }

    Dictionary<string, AttachmentRow> Attachments(Prop prop, string skin, Figure figure)
    {
        var attachments = new Dictionary<string, AttachmentRow>();
        foreach (string picture in prop.Skin is null || prop.Skin == skin ? prop.Pictures : [])
        {
            Drawing drawing = drawings.Where(each => each.Name == picture).OrderBy(each => each.Skin != skin).FirstOrDefault()
                ?? throw new InvalidDataException($"{Name} has no picture '{picture}'.");
            SKRect area = figure.Parts.First(part => part.Slot == drawing.Region).Area;
            attachments[picture] = new AttachmentRow(drawing.Region)
            {
                Width = area.Width / drawing.Density,
                Height = area.Height / drawing.Density,
            };
        }
        return attachments;
    }

    static AnimationRow Film(XElement animation, Prop[] props, Prop[] shown)
    {
        (string name, float length) = (animation.Text("name"), (float)animation.Attribute("length")!);
        return new AnimationRow(length)
        {
            Bones = props.Where(prop => prop.PlaysIn(name)).ToDictionary(prop => prop.Name, prop => prop.Moves(length)),
            Slots = shown.ToDictionary(prop => prop.Name, prop => prop.Shines(name, length)),
            Events = [.. animation.Elements("Event").Select(told => new EventKey((float)told.Attribute("at")!, told.Text("name")))],
        };
    }
}
