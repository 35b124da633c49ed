using System.Diagnostics;
using VEM.ContentBuilding;

// Turns the sources below "content" into what the game loads, below "build". Unchanged files are not made again. With the argument
// "built-in" it only makes the built-in resources, with which the game can start.
var clock = Stopwatch.StartNew();
var folders = Folders.Find(Directory.GetCurrentDirectory()) ?? Folders.Find(AppContext.BaseDirectory);
if (folders is null)
{
    Console.Error.WriteLine("There is no folder \"content\" here or above.");
    return 2;
}
using (folders.Lock())
{
    var build = new ContentBuild(folders, Kits.All);
    build.Run(onlyBuiltIn: args is ["built-in"]);
    if (!build.Problems.IsEmpty)
    {
        var words = new RecipeWords(folders.Sources);
        foreach (string problem in build.Problems)
            Console.Error.WriteLine(words.Locate(problem));
    }
    Console.WriteLine($"Content: {build.Summary} ({clock.Elapsed.TotalSeconds:0.0} s)");
    return build.Problems.IsEmpty ? 0 : 1;
}
