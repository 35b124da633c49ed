namespace VEM.ContentBuilding.Portraits;

/// <summary>The bones of every figure. Hair, cloth and other swinging parts add bones of their own.</summary>
static class Bones
{
    /// <summary>The height at which the head sits on the neck.</summary>
    public const float Nape = 238;

    /// <summary>Returns where an arm begins, on the mannequin.</summary>
    /// <param name="side">-1 for the arm on the viewer's left, 1 for the other.</param>
    public static SKPoint Shoulder(int side) => new(71 * side, 330);

    public static void Add(Draft d)
    {
        Figure figure = d.Figure;
        SKPoint At(float x, float y) => d.Stance.Body(new SKPoint(x, y));
        figure.Bottom = At(0, d.Stance.Build.Bottom).Y;
        figure.Bone("root", null, new SKPoint(0, figure.Bottom));
        figure.Bone("hips", "root", At(0, 590));
        figure.Bone("waist", "hips", At(0, 500));
        figure.Bone("chest", "waist", At(0, 400));
        // Breathing moves the chest relative to the hips. Everything that is worn on the trunk bends with it.
        figure.Flows.Add("spine", new Flow(["hips", "waist", "chest"], [At(0, 590), At(0, 500), At(0, 400), At(0, 300)]));
        figure.Bone("neck", "chest", At(0, 290));
        float head = d.Stance.Build.Head;
        figure.Bones.Add(new FigureBone("head", "neck", new SKPoint(0, Nape), d.Stance.HeadTilt, head));
        foreach (string face in (string[])["eyes", "brows", "mouth", "fringe", "face_near", "halo"])
            figure.Bone(face, "head", new SKPoint(0, 170));
        figure.Bone("arm_r", "chest", d.Stance.Body(Shoulder(-1)));
        figure.Bone("arm_l", "chest", d.Stance.Body(Shoulder(1)));

        // The game expects these bones directly below the root.
        figure.Bone("card_asset", "root", At(0, 400));
        figure.Bone("sd_position", "root", At(0, 330));
        figure.Bone("camera1", "root", new SKPoint(0, Nape + (150 - Nape) * head));
        figure.Bone("camera2", "root", At(0, 330));
        figure.Bone("camera3", "root", new SKPoint(0, figure.Bottom / 2));
        figure.Bone("boss_position", "root", At(0, 590));
    }
}
